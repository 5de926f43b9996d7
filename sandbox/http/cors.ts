/** Other origins may use every service, with the headers that the app sends and no others. */
export const corsHeaders = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE',
  'Access-Control-Allow-Headers': 'authorization, content-type, accept, integration_org_id',
  'Access-Control-Max-Age': '600',
};
