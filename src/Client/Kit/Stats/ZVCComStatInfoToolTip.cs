/*
 * Opens a tooltip with a stat's name and description when its holder is pressed. SetType makes the
 * object pressable on its first call and stores the stat, its sign and its text. A press only
 * reads what was stored, so a reused row must call SetType again for its new stat.
 */
namespace Veltrane.Client;

/// <summary>Pressing the name of a stat explains it.</summary>
public sealed class ZVCComStatInfoToolTip : Component
{
    ZVCUIComStateButton? btn;
    ZVM_STAT_TYPE m_StatType;
    string statDesc = "";
    bool m_bNegative;

    /// <param name="bNegative">Some stats have another name and meaning below zero.</param>
    public void SetType(ZVM_STAT_TYPE statType, bool bNegative = false)
    {
        Init();
        m_bNegative = bNegative;
        if (ZVCStatInfoTemplet.Values.FirstOrDefault(row => row.StatType == statType) is { } stat)
        {
            m_StatType = statType;
            statDesc = ZVCStringTable.GetString(bNegative && stat.Stat_Negative_DESC.Length > 0 ? stat.Stat_Negative_DESC : stat.Stat_Desc);
        }
    }

    void Init()
    {
        // The button doubles as the mark that set-up is done; without this return, each SetType
        // would add another handler.
        if (btn is not null)
        {
            return;
        }

        if (GetComponent<Graphic>() is { } graphic)
        {
            graphic.CatchesHits = true;
        }
        else
        {
            Object.AddComponent<ZVCUIComRaycastTarget>();
        }

        btn = GetComponent<ZVCUIComStateButton>() ?? Object.AddComponent<ZVCUIComStateButton>();
        btn.m_fTouchSize = 1;
        btn.PointerDown.Add(OnTouchStatInfo);
    }

    void OnTouchStatInfo(PointerEventData eventData) =>
        ZVCUITooltip.Instance?.Open(ZVCUtilString.GetStatShortName(m_StatType, m_bNegative), statDesc, eventData.Position);
}
