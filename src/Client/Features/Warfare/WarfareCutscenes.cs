namespace Veltrane.Client;

/// <summary>Only the client has cutscenes, so only it can tell whether those of a warfare exist.</summary>
public static class WarfareCutscenes
{
    extension(ZVCWarfareManager)
    {
        public static void CheckValidClientOnly()
        {
            foreach (var warfare in ZVMTempletContainer<ZVMWarfareTemplet>.Values)
            {
                warfare.ValidateClientOnly();
            }

            ZVCCutScenManager.ClearCacheData();
        }
    }

    extension(ZVMWarfareTemplet warfare)
    {
        public void ValidateClientOnly()
        {
            Check(nameof(warfare.m_CutScenStrIDBefore), warfare.m_CutScenStrIDBefore);
            Check(nameof(warfare.m_CutScenStrIDAfter), warfare.m_CutScenStrIDAfter);
        }
    }

    static void Check(string column, string cutscene)
    {
        if (cutscene.Length > 0 && ZVCCutScenManager.GetCutScenTemple(cutscene) is null)
        {
            Log.Error($"ZVMWarfareTemplet can't find {column} : {cutscene}");
        }
    }
}
