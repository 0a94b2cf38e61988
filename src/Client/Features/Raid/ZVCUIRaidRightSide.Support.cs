namespace Veltrane.Client;

// Support that is ordered for one battle, and what the battle costs with it.
public sealed partial class ZVCUIRaidRightSide
{
    const float CountingSeconds = 0.4f;

    /// <summary>In the order of their ids, from 1. Empty where no battle begins.</summary>
    public List<RaidSupportToggle> m_lstSupport = [];
    public Image? m_imgAttackCost;
    public Label? m_lbAttackCost;

    int shownCost;

    /// <summary>What a support costs after what the city's buildings take off.</summary>
    public static int GetFinalBuffCost(ZVMWorldMapCityData? city, int cost) => RaidSupport.CostIn(city, cost);

    public int GetCostByCurrSetting() =>
        (GetRaidTemplet()?.StageReqItemCount ?? 0) + m_lstSupport.Where(static one => one.IsChosen).Sum(static one => one.Cost);

    void InitSupport() => m_lstSupport.ForEach(one => one.Init(UpdateAttackCostUI));

    List<int> ChosenSupport() => [.. m_lstSupport.Index().Where(static one => one.Item.IsChosen).Select(static one => one.Index + 1)];

    void SetEquipUI(ZVMRaidDetailData raid)
    {
        // Others' raids are near others' cities.
        var city = raid.userUID == User?.m_UserUID ? User.m_WorldmapData.GetCityData(raid.cityID) : null;
        var level = RaidSupport.LevelIn(city);
        foreach (var (index, one) in m_lstSupport.Index())
        {
            one.SetData(
                level,
                ZVMRaidBuffTemplet.Find(index + 1, level) is { } row ? GetFinalBuffCost(city, row.RaidBuffCost) : null,
                GetRaidTemplet()?.StageReqItemID ?? 0
            );
        }
    }

    void UpdateAttackCostUI()
    {
        if (m_lbAttackCost is not { } label || m_csbtnClear?.Object.ActiveSelf != true)
        {
            return;
        }

        ZVCUtil.SetImageSprite(m_imgAttackCost, ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(GetRaidTemplet()?.StageReqItemID ?? 0));
        Tweens.Stop(label);
        Tweens.Run(
            label,
            shownCost,
            GetCostByCurrSetting(),
            CountingSeconds,
            value => label.Text = $"{shownCost = (int)MathF.Round(value)}"
        );
    }
}
