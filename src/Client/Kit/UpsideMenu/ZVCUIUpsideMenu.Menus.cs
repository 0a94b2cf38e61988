/*
 * Handles clicks on the bar's shared buttons. Mail and options work as toggles, closing the
 * instance that is open and otherwise opening one; the guide opens at the key that the bar's last
 * Open stored.
 */
namespace Veltrane.Client;

/// <remarks>What the shared menu opens.</remarks>
public sealed partial class ZVCUIUpsideMenu
{
    static void OnMailButton()
    {
        if (ZVCUIMail.OpenedInstance is { } mail)
        {
            mail.Close();
        }
        else
        {
            ZVCUIMail.Instance?.Open();
        }
    }

    static void OnOptionButton()
    {
        if (ZVCUIGameOption.OpenedInstance is { } options)
        {
            options.Close();
        }
        else
        {
            ZVCUIGameOption.Instance?.Open();
        }
    }

    static void OnHamburgerButton() => ZVCPopupHamburgerMenu.instance?.OpenUI();

    void OnInformationButton() => ZVCUIPopUpGuide.Instance?.Open(m_GuideStrID);
}
