/*
 * Ties the lab's three pieces to their screens.
 */
namespace Veltrane.Client;

public sealed class ZVCOfficeFacilityLab : ZVCOfficeFacility
{
    public ZVCOfficeFacilityFurniture? m_fnUnitList;
    public ZVCOfficeFacilityFurniture? m_fnRearmament;
    public ZVCOfficeFacilityFurniture? m_fnExtract;

    public override void Init()
    {
        base.Init();
        Tie(m_fnUnitList, static () => Buttons?.OnLabUnitList());
        Tie(m_fnRearmament, static () => Buttons?.OnLabUnitRearm(), ContentsType.REARM);
        Tie(m_fnExtract, static () => Buttons?.OnLabUnitExtract(), ContentsType.EXTRACT);
        // Being locked and being hidden are separate: Tie locks by ContentsType, while these two
        // pieces vanish altogether where rearmament cannot be used.
        m_fnRearmament?.Object.SetActive(ZVCRearmamentUtil.IsCanUseContent());
        m_fnExtract?.Object.SetActive(ZVCRearmamentUtil.IsCanUseContent());
    }
}
