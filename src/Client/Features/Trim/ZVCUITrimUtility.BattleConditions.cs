using System.Numerics;

namespace Veltrane.Client;

// The row of what lies over a level's battles. A row is any object with such widgets below it.
public static partial class ZVCUITrimUtility
{
    const string Bundle = "AB_UI_TRIM";
    const string ConditionAsset = "AB_UI_TRIM_BATTLE_CONDITION";

    public static void InitBattleCondition(SceneObject? battleCondRoot, bool showToolTip) =>
        WidgetsBelow(battleCondRoot).ForEach(widget => widget.Init(showToolTip ? OnBCButtonDown : null));

    public static void SetBattleCondition(SceneObject? battleCondRoot, ZVMTrimTemplet? trimTemplet, int trimLevel, bool showToolTip)
    {
        if (battleCondRoot is null)
        {
            return;
        }

        var widgets = WidgetsBelow(battleCondRoot);
        var conditions = new SortedSet<int>(
            (trimTemplet?.TrimDungeonIds ?? [])
                .SelectMany(id => trimTemplet!.FindDungeon(id, trimLevel)?.TrimDungeonBattleCondition ?? [])
                .Select(ZVMBattleConditionManager.GetBattleConditionIDByStrID)
                .Where(static id => id != 0)
        );
        foreach (var (i, condition) in conditions.Index())
        {
            if (i == widgets.Count)
            {
                if (ZVCUIComBattleCondition.GetNewInstance(Bundle, ConditionAsset, battleCondRoot) is not { } made)
                {
                    return;
                }

                made.SetButtonDownFunc(showToolTip ? OnBCButtonDown : null);
                widgets.Add(made);
            }

            widgets[i].Object.Show();
            widgets[i].SetData(condition);
        }

        widgets.Skip(conditions.Count).ToList().ForEach(static widget => widget.Object.Hide());
    }

    public static void OnBCButtonDown(string battleCondId, Vector2 position)
    {
        if (ZVMBattleConditionManager.GetTempletByStrID(battleCondId) is { } condition)
        {
            ZVCUITrimToolTip.Instance?.Open(condition.BattleCondDesc_Translated, position);
        }
    }

    static List<ZVCUIComBattleCondition> WidgetsBelow(SceneObject? root) =>
        root?.GetComponentsBelow<ZVCUIComBattleCondition>(withInactive: true) ?? [];
}
