namespace Veltrane.Client;

/// <summary>What a ship's skill becomes at a number of stars.</summary>
public sealed class ShipSkillSlot : Component
{
    const float Dimmed = 0.4f;

    public SceneObject RANK_SLOT = null!;
    public OpacityGroup RANK_SLOT_CANVAS = null!;
    public Image RANK_ICON = null!;
    public Label RANK_COUNT = null!;
    public Label SKILL_TEXT = null!;

    public void Show(int stars, ZVMShipSkillTemplet skill, bool isReached, bool isCurrent)
    {
        RANK_ICON.Sprite = ZVCUtil.GetSpriteCommonIConStar(stars);
        (RANK_COUNT.Text, RANK_COUNT.Color) = ($"{stars}", isReached ? Palette.Gold : Color.White);
        SKILL_TEXT.Text = skill.GetBuildDesc();
        RANK_SLOT_CANVAS.Alpha = isCurrent ? 1 : Dimmed;
    }
}
