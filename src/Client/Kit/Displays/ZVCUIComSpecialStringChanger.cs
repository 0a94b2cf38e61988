namespace Veltrane.Client;

/// <summary>Fills its label with what an operator's skill or a buff does at a level.</summary>
public sealed class ZVCUIComSpecialStringChanger : Component
{
    public eStringType m_eType;
    public string m_targetStrID = "";
    public int m_targetLevel = 1;
    public int m_targetTimeLevel = 1;
    public bool m_bTranslateAtStart;

    /// <summary>The text that a buff's values are put into.</summary>
    public string m_Key = "";

    public enum eStringType
    {
        OperatorSkill,
        Buff,
    }

    public void Translate() =>
        GetComponent<Label>()?.Text =
            m_eType == eStringType.Buff
                ? ZVCUtilString.ApplyBuffValueToString(ZVCStringTable.GetString(m_Key), [m_targetStrID], m_targetLevel, m_targetTimeLevel)
                : ZVCOperatorUtil.MakeOperatorSkillDesc(ZVCOperatorUtil.GetSkillTemplet(m_targetStrID), m_targetLevel);

    protected override void OnCreated()
    {
        if (!m_bTranslateAtStart)
        {
            Translate();
        }
    }

    protected override void OnFirstFrame()
    {
        if (m_bTranslateAtStart)
        {
            Translate();
        }
    }
}
