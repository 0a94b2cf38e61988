using static ClientPacket.Guild.GuildJoinType;

namespace Veltrane.Client;

/// <summary>The choice of who may join a guild, with what it means below.</summary>
public sealed class GuildJoinTypes : Component
{
    public ZVCUIComToggle m_tglJoinTypeDirect = null!;
    public ZVCUIComToggle m_tglJoinTypeApproval = null!;
    public ZVCUIComToggle m_tglJoinTypeClosed = null!;
    public Label m_lbJoinTypeDesc = null!;

    public GuildJoinType Chosen { get; private set; }

    (ZVCUIComToggle Toggle, GuildJoinType Type)[] Choices =>
        [(m_tglJoinTypeDirect, DirectJoin), (m_tglJoinTypeApproval, NeedApproval), (m_tglJoinTypeClosed, Closed)];

    public static string NameOf(GuildJoinType type) =>
        ZVCStringTable.GetString(
            type switch
            {
                DirectJoin => "SI_PF_CONSORTIUM_CREATE_JOIN_METHOD_RIGHTOFF_DESC",
                NeedApproval => "SI_PF_CONSORTIUM_CREATE_JOIN_METHOD_CONFIRM_DESC",
                _ => "SI_PF_CONSORTIUM_CREATE_JOIN_METHOD_BLIND_DESC",
            }
        );

    public void Init(Action? chosen = null)
    {
        foreach (var (toggle, type) in Choices)
        {
            ZVCUtil.SetToggleValueChangedDelegate(
                toggle,
                isOn =>
                {
                    if (isOn)
                    {
                        Take(type);
                        chosen?.Invoke();
                    }
                }
            );
        }
    }

    public void Select(GuildJoinType chosen)
    {
        foreach (var (toggle, type) in Choices)
        {
            toggle.Select(type == chosen, bForce: true, bImmediate: true);
        }

        Take(chosen);
    }

    void Take(GuildJoinType type)
    {
        Chosen = type;
        m_lbJoinTypeDesc.Text = ZVCStringTable.GetString(
            type switch
            {
                DirectJoin => "SI_PF_CONSORTIUM_CREATE_JOIN_METHOD_GUIDE_RIGHTOFF_DESC",
                NeedApproval => "SI_PF_CONSORTIUM_CREATE_JOIN_METHOD_GUIDE_CONFIRM_DESC",
                _ => "SI_PF_CONSORTIUM_CREATE_JOIN_METHOD_GUIDE_BLIND_DESC",
            }
        );
    }
}
