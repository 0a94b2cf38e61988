/*
 * Takes a pressed stage through its checks to the scene in which it begins. ShowDetails opens the
 * popup and gives it OnClickDungeonAttackReady as callback, which checks again for what is
 * running, then inventory, day and ticket, before Prepare names the scene. Begin goes there at
 * once, unless another warfare has to be given up first; then stage and scene wait in
 * m_Reserved_EPExtraData until ReserveEPExtraDataOpen is called.
 */
using static Veltrane.Client.Operations;
using static Veltrane.Model.EPISODE_CATEGORY;

namespace Veltrane.Client;

// From a press on a stage, through its details, to the scene in which it begins.
public sealed partial class ZVCUIEPDungeonSlotMgr
{
    /// <summary>What waits for a running warfare to be given up.</summary>
    (ZVMStageTemplet Stage, ZVM_SCEN_ID Scene)? m_Reserved_EPExtraData;

    public void OnSelectedActSlot(ZVMStageTemplet stage)
    {
        // A stage still to be bought passes whatever the day, since its press leads to the offer.
        if (ZVMEpisodeMgr.IsUnlockedStage(stage) && !stage.IsOpenedDayOfWeek())
        {
            LeaveExpiredEvent();
        }
        else
        {
            ShowDetails(stage);
        }
    }

    /// <summary>On any day: whoever has been led to a stage may look at it. One that waits to be bought is offered instead.</summary>
    public void ShowDetails(ZVMStageTemplet stage)
    {
        if (!ZVMEpisodeMgr.IsUnlockedStage(stage))
        {
            // OfferUnlock reads the price at once, so a stage that is not unlocked must have an
            // UnlockReqItem.
            OfferUnlock(stage, stage.UnlockReqItem!);
        }
        else if (CheckRunning(stage.EpisodeTemplet))
        {
            ZVCPopupDungeonInfo.Instance?.Open(stage, OnClickDungeonAttackReady, isPlaying: RunningWarfare?.StageTemplet == stage);
        }
    }

    public void OnClickDungeonAttackReady(ZVMStageTemplet stage)
    {
        if (!CheckRunning(stage.EpisodeTemplet))
        {
            return;
        }

        if (ZVCUtil.CheckCommonStartCond(User) is not ZVM_ERROR_CODE.NEC_OK and var full)
        {
            ZVCUtil.OnExpandInventoryPopup(full);
            return;
        }

        // Going back into the running warfare skips the checks of day and ticket and the question
        // about giving up.
        var resumes = RunningWarfare?.StageTemplet == stage;
        if (!resumes && !stage.IsOpenedDayOfWeek())
        {
            ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GetClosedTodayDesc(stage));
        }
        else if (stage.IsDaily && !resumes && User!.m_InventoryData.GetCountMiscItem(stage.m_StageReqItemID) < stage.m_StageReqItemCount)
        {
            BuyDailyTicket(stage.EpisodeId);
        }
        else if (Prepare(stage) is { } scene)
        {
            // Daily and EC_VELTRANECASE stages that are no warfare can begin while one is running.
            var runsBeside = stage is { WarfareTemplet: null, EpisodeCategory: EC_DAILY or EC_VELTRANECASE };
            if (IsWarfareRunning && !resumes && !runsBeside)
            {
                // Stored before the question is asked, because the request sent on agreement
                // carries neither stage nor scene.
                m_Reserved_EPExtraData = (stage, scene);
                AlarmWarfareGameIsIng();
            }
            else
            {
                Begin(stage, scene);
            }
        }
    }

    /// <summary>Begins what was reserved, once the warfare has been given up.</summary>
    public void ReserveEPExtraDataOpen()
    {
        if (m_Reserved_EPExtraData is var (stage, scene))
        {
            // Emptied before Begin, so a second call finds nothing and cannot begin the stage
            // again.
            m_Reserved_EPExtraData = null;
            Begin(stage, scene);
        }
    }

    static void OfferUnlock(ZVMStageTemplet stage, MiscItemUnit price)
    {
        // The box opens only if the bill passes, and the request is sent only from its callback.
        if (Bill.Check((price.ItemId, price.Count)))
        {
            ZVCPopupResourceConfirmBox.Instance?.Open(
                ZVCStringTable.GetString("SI_DP_UNLOCK"),
                ZVCStringTable.GetString("SI_PF_SIDESTORY_UNLOCK_TEXT"),
                price.ItemId,
                price.Count32,
                () => ZVCPacketSender.Send_ZVMPacket_STAGE_UNLOCK_REQ(stage.id)
            );
        }
    }

    static void AlarmWarfareGameIsIng() =>
        Prompts.AskForGood("SI_DP_EPISODE_GIVE_UP_WARFARE", ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_GIVE_UP_REQ);

    static void Begin(ZVMStageTemplet stage, ZVM_SCEN_ID scene)
    {
        EpisodeScene.ReturnTo(stage);
        // Without an intro instance a mainstream stage goes straight to its scene like the others.
        if (stage.EpisodeCategory == EC_MAINSTREAM && ZVCUIOperationIntro.Instance is { } intro)
        {
            intro.Open(stage, () => GoTo(scene));
        }
        else
        {
            GoTo(scene);
        }
    }
}
