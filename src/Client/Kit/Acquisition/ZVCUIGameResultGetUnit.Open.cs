/*
 * Turns rewards, units or skins into a queue and starts the screen with it. The Show methods
 * convert their input and choose the type, then all meet in Open, which filters and sorts through
 * MakeQueue and hands over to Begin. Which units are new is held in a static set, filled by
 * AddFirstGetUnit before the screen opens and read both here, to spare new units from skipping,
 * and later for the tag and the intro. CloseInternal empties it, so additions count for one
 * showing.
 */
namespace Veltrane.Client;

// The ways in. One that finds nothing to show calls its caller back at once, without loading the screen.
public sealed partial class ZVCUIGameResultGetUnit
{
    /// <summary>Units that the player has for the first time and has not been shown yet.</summary>
    static readonly HashSet<int> m_setFirstGetUnit = [];

    /// <param name="army">From before the reward.</param>
    public static void AddFirstGetUnit(ZVMArmyData army, ZVMRewardData rewardData)
    {
        // Units from contracts count as well, and a contract may have none.
        var units = rewardData.unitDataList.Concat(rewardData.contractList.SelectMany(static contract => contract.units ?? []));
        // The union runs the query at once, so the army is asked now. Once the reward is in the
        // army, the question could no longer tell new units from old.
        m_setFirstGetUnit.UnionWith(
            units
                .Select(static unit => unit.m_UnitID)
                .Concat(rewardData.operatorList.Select(static one => one.id))
                .Where(army.IsFirstGetUnit)
        );
    }

    public static void AddFirstGetUnit(int unitID) => m_setFirstGetUnit.Add(unitID);

    public static bool HaveFirstGetUnit(int unitID) => m_setFirstGetUnit.Contains(unitID);

    [DropsPlayer]
    static void DropFirstGetUnits() => m_setFirstGetUnit.Clear();

    public static void ShowNewUnitGetUI(
        ZVMRewardData? rewardData,
        ZVCUIGRGetUnitCallBack? callBack = null,
        bool bEnableAutoSkip = false,
        bool bUseDefaultSort = true,
        bool bSkipDuplicateNormalUnit = false
    ) => Open(GetUnitResultData.ConvertList(rewardData), callBack, bEnableAutoSkip, bUseDefaultSort, bSkipDuplicateNormalUnit);

    public static void ShowNewUnitGetUI(
        IEnumerable<ZVMRewardData?> lstRewardData,
        ZVCUIGRGetUnitCallBack? callBack = null,
        bool bEnableAutoSkip = false,
        bool bUseDefaultSort = true,
        bool bSkipDuplicateNormalUnit = false
    ) => Open(GetUnitResultData.ConvertList(lstRewardData), callBack, bEnableAutoSkip, bUseDefaultSort, bSkipDuplicateNormalUnit);

    /// <summary>These are only offered, so nothing says that they have joined.</summary>
    public static void ShowNewUnitGetUIForSelectableContract(List<ZVMUnitData> lstUnitData, ZVCUIGRGetUnitCallBack? callBack)
    {
        // Has to be set before Open, because Open fills in the first record straight away and
        // TagOf reads the flag there. CloseInternal takes it back.
        Instance?.m_bForceHideGetUnitMark = lstUnitData.Count > 0;
        Open(GetUnitResultData.ConvertList(lstUnitData, null, null), callBack);
    }

    public static void ShowNewSkinGetUI(
        IEnumerable<int> hsSkinID,
        ZVCUIGRGetUnitCallBack? callBack = null,
        bool bEnableAutoSkip = false,
        bool bSkipDuplicateNormalUnit = false
    ) => Open(GetUnitResultData.ConvertList(null, null, hsSkinID), callBack, bEnableAutoSkip, true, bSkipDuplicateNormalUnit, Type.Skin);

    /// <summary>A limit break or a transcendence, with the unit as it is afterwards.</summary>
    public static void ShowUnitTranscendence(ZVMUnitData unitData, ZVCUIGRGetUnitCallBack? callBack = null) =>
        Open([new(unitData)], callBack, type: Type.LimitBreak);

    /// <summary>An upgrade or a limit break, with the ship as it is afterwards. Only an upgrade needs the figures.</summary>
    public static void ShowShipTranscendence(ZVMUnitData shipData, int curSkillCnt = 0, int curMaxLv = 0, int nextMaxLv = 0)
    {
        // Goes before Open for the same reason: the first Fill already has m_Growth show these
        // numbers.
        Instance?.m_Growth.SetShipData(curSkillCnt, curMaxLv, nextMaxLv);
        Open([new(shipData)], null, type: Type.Ship);
    }

    public static void Open(
        IEnumerable<GetUnitResultData>? listUnitData,
        ZVCUIGRGetUnitCallBack? callBack,
        bool bEnableAutoSkip = false,
        bool bUseDefaultSort = true,
        bool bSkipDuplicateNormalUnit = false,
        Type type = Type.Get
    )
    {
        var queue = MakeQueue(listUnitData ?? [], bUseDefaultSort, bSkipDuplicateNormalUnit);
        // The count is tested first, as asking for Instance may load the screen. If there is no
        // screen to be had, the caller is still called back and does not wait forever.
        if (queue.Count > 0 && Instance is { } screen)
        {
            screen.Begin(queue, callBack, bEnableAutoSkip, type);
        }
        else
        {
            callBack?.Invoke();
        }
    }

    static Queue<GetUnitResultData> MakeQueue(IEnumerable<GetUnitResultData> records, bool sorts, bool skipsDuplicates)
    {
        // Templets are checked here once, and the sorting below and ShowNext count on them being
        // present.
        var shown = records.Where(record => record.Templet is not null && !(skipsDuplicates && IsPlainDuplicate(record)));
        // Units come before skins, since false sorts before true, and awakened ones before the
        // rest. Then the higher grade value leads, because it is negated, and last the lower id:
        // 1001 before 1002. Equal keys keep their incoming order. The queue's constructor runs the
        // query immediately, while the set of new units is still filled.
        return new(
            sorts
                ? shown.OrderBy(static record =>
                    (record.m_bSkin, !record.Templet!.m_bAwaken, -(int)record.Templet.m_ZVM_UNIT_GRADE, record.m_UnitID)
                )
                : shown
        );
    }

    /// <summary>
    /// All three must hold: not recorded as new, already known to the army, and of grade N. Without
    /// a user the middle comparison is null == false, which is false, so the record is shown.
    /// </summary>
    static bool IsPlainDuplicate(GetUnitResultData record) =>
        !HaveFirstGetUnit(record.m_UnitID)
        && ZVCScenManager.CurrentUserData()?.m_ArmyData.IsFirstGetUnit(record.m_UnitID) == false
        && record.Templet?.m_ZVM_UNIT_GRADE == ZVM_UNIT_GRADE.NUG_N;
}
