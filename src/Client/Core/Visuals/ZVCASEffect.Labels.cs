/*
 * Finds text labels by their path below the effect's instance and keeps them in properties for the
 * caller to write to. Each init method belongs to one kind of effect and must run before its
 * labels are read. A label that was found is not searched for again, while a missing one stays
 * null and is looked for at the next call.
 */
namespace Veltrane.Client;

// The labels of effects that carry a text. Whoever starts such an effect finds them and writes the text.
public sealed partial class ZVCASEffect
{
    public Label? m_DamageText { get; private set; }

    public Label? m_DamageTextCritical { get; private set; }

    public Label? m_BuffText { get; private set; }

    /// <summary>The line above its unit that a buff's caption takes.</summary>
    public byte m_BuffDescTextPosYIndex { get; private set; }

    public Label? m_AB_FX_COST_COUNT_Text { get; private set; }

    public Label? m_ZVM_UI_HUD_COOLTIME_COUNT_Text { get; private set; }

    public Label? m_AB_FX_SKILL_CUTIN_COMMON_DESC_UNIT_NAME { get; private set; }

    public Label? m_AB_FX_SKILL_CUTIN_COMMON_DESC_SKILL_NAME { get; private set; }

    public void DamageTextInit()
    {
        m_DamageText ??= FindLabel("AB_FX_DAMAGE_TEXT_Text");
        m_DamageTextCritical ??= FindLabel("AB_FX_DAMAGE_TEXT_Text/AB_FX_DAMAGE_TEXT_CRITICAL");
    }

    public void BuffTextInit(byte buffDescTextPosYIndex)
    {
        m_BuffText ??= FindLabel("AB_FX_BUFF_TEXT_Text");
        // Set on every call, unlike the label, because the line can differ each time the effect is
        // used.
        m_BuffDescTextPosYIndex = buffDescTextPosYIndex;
    }

    public void Init_AB_FX_COST() => m_AB_FX_COST_COUNT_Text ??= FindLabel("AB_FX_COST_CONTENT/AB_FX_COST_COUNT");

    public void Init_AB_FX_COOLTIME() =>
        m_ZVM_UI_HUD_COOLTIME_COUNT_Text ??= FindLabel("ZVM_UI_COOLTIME_CONTENT/ZVM_UI_HUD_COOLTIME_COUNT");

    public void Init_AB_FX_SKILL_CUTIN_COMMON_DESC()
    {
        m_AB_FX_SKILL_CUTIN_COMMON_DESC_UNIT_NAME ??= FindLabel("DESC/POS_TEXT_CHA_NAME/OFFSET_TEXT_CHA_NAME/TEXT_CHA_NAME");
        m_AB_FX_SKILL_CUTIN_COMMON_DESC_SKILL_NAME ??= FindLabel("DESC/POS_TEXT_SPELL_NAME/OFFSET_TEXT_SPELL_NAME/TEXT_SPELL_NAME");
    }

    /// <summary>
    /// Gives null when there is no instance, no object at the path or no label on that object.
    /// </summary>
    Label? FindLabel(string path) => Instance?.Find(path)?.GetComponent<Label>();
}
