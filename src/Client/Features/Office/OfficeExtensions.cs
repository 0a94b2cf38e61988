/*
 * Loads the office tables, names the furnishing presets and requests the office post, through
 * static extensions on the manager and an instance one on the office data.
 */
namespace Veltrane.Client;

/// <summary>What of the office needs the client's tables, texts or connection.</summary>
public static class OfficeExtensions
{
    extension(ZVCOfficeManager)
    {
        public static void LoadTemplets()
        {
            ZVCOfficeManager.LoadBuilding();
            // The character container answers for the party table as well, since both are read in
            // this block; once it is filled, neither is read again.
            if (!ZVMTempletContainer<ZVCOfficeCharacterTemplet>.HasValue)
            {
                TableFiles.Rows(ZVCOfficeCharacterTemplet.LoadFromLUA, "LUA_OFFICE_CHARACTER_TEMPLET", "m_OfficeCharacter");
                TableFiles.Rows(ZVCOfficePartyTemplet.LoadFromLUA, "LUA_OFFICE_PARTY_TEMPLET", "OFFICE_PARTY_TEMPLET");
            }

            if (!ZVCAnimationEventManager.DataExist)
            {
                ZVCAnimationEventManager.LoadFromLua();
            }
        }

        // The index counts from 0, the name from 1: index 0 is shown as 1.
        public static string GetDefaultPresetName(int index) => ZVCStringTable.GetString("SI_PF_OFFICE_DECO_MODE_PRESET_NAME", index + 1);

        public static string GetMyPresetName(int index) =>
            ZVCScenManager.CurrentUserData()?.OfficeData.GetPreset(index)?.name is { Length: > 0 } name
                ? name
                : GetDefaultPresetName(index);
    }

    extension(ZVCOfficeData office)
    {
        public void TryRefreshOfficePost(bool bForce)
        {
            // bForce skips the check of CanRefreshOfficePost, but not the one that the office is
            // unlocked.
            if ((bForce || office.CanRefreshOfficePost) && ZVCContentManager.IsContentsUnlocked(ContentsType.OFFICE))
            {
                office.OnPostRequested();
                ZVCPacketSender.Send_ZVMPacket_OFFICE_POST_LIST_REQ(0);
            }
        }
    }
}
