/*
 * Draws one skill as an icon with its level in a given colour, and hides itself for null, so that
 * a row may have more slots than skills.
 */
namespace Veltrane.Client;

public sealed class DeckViewSkillIcon : Component
{
    public Image SkillImg = null!;
    public Label SkillLevel = null!;

    /// <summary>None hides it; a level of 0 is not written.</summary>
    public void SetData((Sprite? Icon, int Level)? skill, Color levelColor)
    {
        Object.SetActive(skill is not null);
        SkillImg.Sprite = skill?.Icon;
        SkillLevel.Text = skill is { Level: > 0 and var level } ? ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level) : "";
        SkillLevel.Color = levelColor;
    }
}
