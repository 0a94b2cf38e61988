namespace Veltrane.Client;

/// <summary>The rules of a warfare, asked about the run that this client plays.</summary>
public static class CurrentWarfare
{
    static WarfareGameData? Run => ZVCScenManager.GetScenManager()?.WarfareGameData;

    extension(ZVCWarfareManager)
    {
        public static ZVM_ERROR_CODE CheckWFGameStartCond(ZVMUserData? user, ZVMPacket_WARFARE_GAME_START_REQ? request) =>
            ZVCWarfareManager.CheckWFGameStartCond(user, Run, request, ZVCWarfareManager.SupporterList);

        public static ZVM_ERROR_CODE CheckMoveCond(ZVMUserData? user, int tileIndexFrom, int tileIndexTo) =>
            ZVCWarfareManager.CheckMoveCond(user, Run, tileIndexFrom, tileIndexTo);

        public static ZVM_ERROR_CODE CheckPossibleAuto(ZVMUserData? user, bool bAuto, bool bAutoSupply) =>
            ZVCWarfareManager.CheckPossibleAuto(user, Run, bAuto, bAutoSupply);

        public static ZVM_ERROR_CODE CheckGetNextOrderCond(ZVMUserData? user) => ZVCWarfareManager.CheckGetNextOrderCond(user, Run);

        public static List<WarfareTileData?> GetNeighborTiles(ZVMWarfareMapTemplet map, int tileIndex, bool includeSelf) =>
            ZVCWarfareManager.GetNeighborTiles(Run, map, tileIndex, includeSelf);

        public static List<WarfareUnitData> GetNeighborFriends(ZVMWarfareMapTemplet map, int tileIndex) =>
            ZVCWarfareManager.GetNeighborFriends(Run, map, tileIndex);

        public static List<int> GetRecoverableDeckIndexList(ZVMArmyData army) => ZVCWarfareManager.GetRecoverableDeckIndexList(Run, army);

        public static int GetRecoverableUnitCount(ZVMArmyData army) => ZVCWarfareManager.GetRecoverableDeckIndexList(Run, army).Count;

        public static bool IsGeustSupporter(long friendCode) => friendCode != 0 && !ZVCFriendManager.IsFriend(friendCode);

        /// <summary>The entry to the warfare that its scene is set to, less what the company's buffs take off.</summary>
        public static void GetCurrWarfareAttackCost(out int itemID, out int itemCount)
        {
            (itemID, itemCount) = (0, 0);
            var strID = ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_WARFARE_GAME()?.GetWarfareStrID() ?? "";
            if (ZVMWarfareTemplet.Find(strID) is null || ZVMEpisodeMgr.FindStageTempletByBattleStrID(strID) is not { } stage)
            {
                return;
            }

            (itemID, itemCount) =
                stage.m_StageReqItemID < 1 ? (ZVMMain.IMI_ZERODUZE, 0) : (stage.m_StageReqItemID, stage.m_StageReqItemCount);
            if (stage.m_StageReqItemID == ZVMMain.IMI_ZERODUZE && ZVCScenManager.CurrentUserData() is { } user)
            {
                ZVCCompanyBuff.SetDiscountOfZeroduzeInEnteringWarfare(user.m_companyBuffDataList, ref itemCount);
            }
        }
    }

    extension(ZVMWarfareTemplet warfare)
    {
        public string GetWarfareName() => ZVCStringTable.GetString(warfare.m_WarfareName);
    }
}
