namespace Veltrane.Client;

public static class HarmColor
{
    extension(ZVCUIComStateButtonBase button)
    {
        /// <summary>Colours a way on for what it does this time: red where that cannot be undone, else amber.</summary>
        public void UseRed(bool cannotBeUndone) =>
            button.m_ButtonBG_Normal?.GetComponent<Image>()?.Color = cannotBeUndone ? Palette.Harm : Palette.Accent;
    }
}
