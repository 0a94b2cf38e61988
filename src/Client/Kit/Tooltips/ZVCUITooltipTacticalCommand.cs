namespace Veltrane.Client;

public sealed class ZVCUITooltipTacticalCommand : TooltipBody<ZVCUITooltip.TacticalCommandData>
{
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;

    protected override void Show(ZVCUITooltip.TacticalCommandData data)
    {
        var command = data.TacticalCommandTemplet;
        m_lbName.Text = command.GetTCName();
        m_imgIcon.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_TACTICAL_COMMAND_ICON", command.m_TCIconName);
    }
}
