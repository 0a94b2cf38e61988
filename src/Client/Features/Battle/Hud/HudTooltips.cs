using System.Numerics;

namespace Veltrane.Client;

/// <summary>What a press on a thing of the HUD explains.</summary>
// TODO(ZVCUITooltip): its own forms for ship skills, for commands with the values of their level, and for plain texts take this place
static class HudTooltips
{
    public static void Open(string title, string text, Vector2 touchPos) => ZVCUITooltip.Instance?.Open(title, text, touchPos);

    public static void Open(ZVMShipSkillTemplet? skill, Vector2 touchPos)
    {
        if (skill is not null)
        {
            Open(skill.GetName(), skill.GetDesc(), touchPos);
        }
    }

    public static void Open(ZVMTacticalCommandTemplet command, int level, Vector2 touchPos)
    {
        var lines = command.m_lstTCDescMyTeam.Concat(command.m_lstTCDescEnemy).Select(static key => ZVCStringTable.GetString(key));
        Open($"{command.GetTCName()} {string.Format(ZVCUtilString.GET_STRING_LEVEL_ONE_PARAM, level)}", string.Join('\n', lines), touchPos);
    }
}
