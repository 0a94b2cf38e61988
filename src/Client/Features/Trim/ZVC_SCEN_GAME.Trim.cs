namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    static void GoOnWithTrim()
    {
        if (!ZVCTrimManager.ProcessTrim())
        {
            GoTo(ZVM_SCEN_ID.NSI_TRIM);
        }
    }
}
