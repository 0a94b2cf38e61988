/*
 * Offers the share button for the current record and opens the popup behind it. ShowShareButton
 * decides on visibility as the record is filled in, and OnShare looks the unit up again when
 * pressed. Both go through OwnedUnit, which searches the player's army by the record's UID.
 */
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client;

// Who has joined may be shown to friends outside, where the publisher has a service for it.
public sealed partial class ZVCUIGameResultGetUnit
{
    public ZVCUIComStateButton m_csbtnShare = null!;

    /// <summary>For services that share units and nothing else.</summary>
    public SceneObject m_objFacebookMark = null!;

    ZVMUnitData? OwnedUnit => ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitFromUID(m_CurrentUnitResultData.m_UnitUID);

    void ShowShareButton(ZVMUnitTempletBase unit)
    {
        var owned = OwnedUnit;
        var isOffered = ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.SNS_SHARE_BUTTON) && Marketing.SnsShareEnabled(owned);
        var sharesUnitsOnly = Marketing.IsOnlyUnitShare();
        // A service for units only asks for more: the unit must be found in the army and be a
        // normal one.
        m_csbtnShare.Object.SetActive(
            isOffered && (!sharesUnitsOnly || (owned is not null && unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL))
        );
        m_objFacebookMark.SetActive(sharesUnitsOnly);
    }

    void OnShare()
    {
        if (OwnedUnit is not { } unit || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        if (Marketing.IsUseSnsSharePopup())
        {
            // The menu comes first here, and its choice supplies the type for the share popup.
            ZVCPopupSnsShareMenu.Instance!.Open(type => ZVCPopupSnsShare.Instance!.Open(user, unit, type));
        }
        else
        {
            ZVCPopupSnsShare.Instance!.Open(user, unit, SNS_SHARE_TYPE.SST_FACEBOOK);
        }
    }
}
