namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_DUNGEON_ATK_READY
{
    void OnClickStartShadowPalace(ZVMEventDeckData deck, ZVMDungeonTempletBase dungeon)
    {
        if (HasRoomForLoot())
        {
            isStarting = true;
            var palaceID = User?.m_ShadowPalace?.currentPalaceId ?? 0;
            ZVCUtil.PlayOpeningCutscene(dungeon, null, () => RequestModeBattle(deck, dungeon, palaceID, m_LastMultiplyRewardCount));
        }
    }
}
