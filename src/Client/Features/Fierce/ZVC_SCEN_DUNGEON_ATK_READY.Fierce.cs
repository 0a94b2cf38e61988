namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_DUNGEON_ATK_READY
{
    static ZVCFierceBattleSupportDataMgr? Fierce => ScenManager.GetZVCFierceBattleSupportDataMgr();

    /// <summary>Whoever fights one boss is bound to it for the season.</summary>
    void ConfirmFierceBattle(ZVMEventDeckData deck, ZVMDungeonTempletBase dungeon)
    {
        if (Fierce is not { } fierce || !fierce.IsCanStartDeck(deck))
        {
            return;
        }

        if (fierce.IsFirstSelectedObject(deck))
        {
            var question = ZVCStringTable.GetString("SI_PF_FIERCE_BATTLE_START_CONFIRM_DESC_01", fierce.GetCurBossName());
            Prompts.AskText(question, OnClickStartFierceBattleSupport);
        }
        else
        {
            OnClickStartFierceBattleSupport();
        }

        void OnClickStartFierceBattleSupport()
        {
            if (HasRoomForLoot())
            {
                RequestModeBattle(deck, dungeon, bossID: fierce.CurBossID);
            }
        }
    }
}
