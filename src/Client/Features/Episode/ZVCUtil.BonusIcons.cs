namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>The small one comes with its caption.</summary>
    public static Sprite? GetBounsTypeIcon(RewardTuningType type, bool big = true)
    {
        var name = type switch
        {
            RewardTuningType.UserExp => "USER_EXP",
            RewardTuningType.UnitExp => "UNIT_EXP",
            RewardTuningType.Credit => "CREDIT",
            RewardTuningType.Zeroduze => "ZERODUZE",
            _ => null,
        };
        return name is null
            ? null
            : Find("ab_ui_zvm_ui_common_operation_bonustype", $"ZVM_UI_OPERATION_BONUSTYPE_ICON_{name}{(big ? "" : "_TEXT")}");
    }
}
