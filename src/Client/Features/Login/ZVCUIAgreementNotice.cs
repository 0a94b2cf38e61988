/*
 * Keeps the player's consent as one flag in the device's settings and ties the title screen's
 * toggle, document buttons and age-limit popup to their actions. InitUI binds the controls and
 * then shows the stored flag; from then on a change of the toggle goes straight to the store. The
 * login viewer asks IsRequired and IsAgreementChecked before it signs in, and runs InitUI again
 * when consent is missing.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The title screen's consent to the terms and the privacy policy, in editions that ask for it. It is kept on the device.</summary>
public sealed class ZVCUIAgreementNotice : Component
{
    public const string LocalSaveKey = "CHECK_SERVICE_AGREEMENT";

    public ZVCUIComToggle? m_checkAgreeAll;
    public ZVCUIComStateButton? m_openAgreement;
    public ZVCUIComStateButton? m_openPrivacyPolicy;
    public ZVCUIComStateButton? m_AgeLimitButton;
    public SceneObject? m_ageLimitPopup;
    public ZVCUIComStateButton? m_ageLimitPopupClose;

    public static string PopupMessage => GetString("SI_PF_TOAST_MESSAGE_CHECK_SERVICE_AGREEMENT");
    public static string ResetPrivacyPolicyMessage => GetString("SI_PF_POPUP_MESSAGE_RESET_PRIVACY_POLICY");
    public static string ResetPrivacyPolicySuccess => GetString("SI_PF_POPUP_MESSAGE_RESET_PRIVACY_POLICY_SUCCESS");
    public static bool IsRequired => ZVMContentsVersionManager.HasTag("CHECK_AGREEMENT_NOTICE");

    /// <summary>
    /// Only a stored 1 counts as consent. A missing key reads as 0, so a device that was never
    /// asked has not agreed.
    /// </summary>
    public static bool IsAgreementChecked() => StoredSettings.Store.GetInt(LocalSaveKey, 0) == 1;

    public static void SetAgreementLocalValue(bool bValue)
    {
        if (bValue)
        {
            StoredSettings.Store.SetInt(LocalSaveKey, 1);
        }
        else
        {
            // Withdrawn consent removes the key instead of storing 0; IsAgreementChecked gives
            // false for both.
            StoredSettings.Store.Delete(LocalSaveKey);
        }
    }

    public static void OnClickAgreement() => ZVCPublisherModule.Notice.OpenAgreement(OnComplete);

    public static void OnClickPrivacy() => ZVCPublisherModule.Notice.OpenPrivacyPolicy(OnComplete);

    /// <summary>Without consent the game does not go on.</summary>
    public static void OnResetAgreement()
    {
        SetAgreementLocalValue(false);
        Prompts.FailText(ResetPrivacyPolicySuccess, ZVCMain.QuitGame);
    }

    public void InitUI()
    {
        Log.Debug("[Agreement] InitUI");
        Object.SetActive(IsRequired);
        ZVCUtil.SetToggleValueChangedDelegate(m_checkAgreeAll, OnToggleValueChanged);
        ZVCUtil.SetBindFunction(m_openAgreement, OnClickAgreement);
        ZVCUtil.SetBindFunction(m_openPrivacyPolicy, OnClickPrivacy);
        ZVCUtil.SetBindFunction(m_AgeLimitButton, OnClickAgeLimit);
        ZVCUtil.SetBindFunction(m_ageLimitPopupClose, OnClickAgeLimitClose);
        // Should this selection raise the change delegate bound above, it stores the same value
        // that was just read, so the flag does not change.
        m_checkAgreeAll?.Select(IsAgreementChecked(), bForce: true, bImmediate: true);
    }

    static void OnToggleValueChanged(bool value)
    {
        Log.Debug($"[Agreement] Toggle[{value}]");
        SetAgreementLocalValue(value);
    }

    /// <summary>
    /// The two document buttons open no wait box, so CheckError is told not to close one.
    /// </summary>
    static void OnComplete(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError) =>
        ZVCPublisherModule.CheckError(resultCode, additionalError, bCloseWaitBox: false);

    void OnClickAgeLimit() => m_ageLimitPopup?.Show();

    void OnClickAgeLimitClose() => m_ageLimitPopup?.Hide();
}
