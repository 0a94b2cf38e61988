namespace Veltrane.Client;

/// <summary>How many entries of a stage are left; hidden for a stage without a limit.</summary>
public sealed class EnterLimitLabel : Component
{
    public Label m_lbText = null!;

    public void Show(ZVMStageTemplet? stage)
    {
        Object.SetActive(stage is { EnterLimit: > 0 });
        if (stage?.EntriesLeft() is not { } left)
        {
            return;
        }

        var key = stage.EnterLimitCond switch
        {
            >= SHOP_RESET_TYPE.WEEK and <= SHOP_RESET_TYPE.WEEK_SAT => "SI_DP_POPUP_DUNGEON_ENTER_LIMIT_DESC_WEEK_02",
            SHOP_RESET_TYPE.MONTH => "SI_DP_POPUP_DUNGEON_ENTER_LIMIT_DESC_MONTH_02",
            _ => "SI_DP_POPUP_DUNGEON_ENTER_LIMIT_DESC_ACTIVE_02",
        };
        (m_lbText.Text, m_lbText.Color) = (ZVCStringTable.GetString(key, left, stage.EnterLimit), left < 1 ? Palette.Harm : Palette.Text);
    }
}
