/*
 * Calls onClose before Open returns, so no choice is awaited; the collection must hold at least
 * one language.
 */
namespace Veltrane.Client;

/// <summary>Still takes the first language.</summary>
public sealed class ZVCUIPopupLanguageSelect : Component
{
    public void Open(IReadOnlyCollection<ZVM_NATIONAL_CODE> languages, Action<ZVM_NATIONAL_CODE> onClose) => onClose(languages.First());
}
