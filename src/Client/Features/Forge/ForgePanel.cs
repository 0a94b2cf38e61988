using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Client;

/// <summary>A tab of the forge: its panel beside the anvil, and its buttons in the footer.</summary>
public abstract class ForgePanel : Component
{
    /// <summary>Says what the tab is for, while nothing lies on the anvil.</summary>
    public SceneObject m_objEmpty = null!;

    public SceneObject m_objWork = null!;
    public List<ZVCUIItemCostSlot> m_lstCostSlot = [];

    /// <summary>0 for none.</summary>
    protected long m_LeftEquipUID { get; private set; }

    protected static ZVMUserData User => ZVCScenManager.CurrentUserData()!;

    /// <param name="bForce">What was selected is forgotten.</param>
    public void SetLeftEquipUID(long uid, bool bForce)
    {
        m_LeftEquipUID = uid;
        var hasPiece = HasPiece(out var piece, out var kind);
        m_objEmpty.SetActive(!hasPiece);
        m_objWork.SetActive(hasPiece);
        if (piece is not null && kind is not null)
        {
            Show(piece, kind, bForce);
        }
    }

    /// <summary>Plays an effect from its beginning.</summary>
    internal static void Flash(SceneObject? effect)
    {
        effect?.Hide();
        effect?.Show();
    }

    protected void Redraw() => SetLeftEquipUID(m_LeftEquipUID, bForce: false);

    protected bool HasPiece([NotNullWhen(true)] out ZVMEquipItemData? piece, [NotNullWhen(true)] out ZVMEquipTemplet? kind)
    {
        piece = Holdings.Equip(m_LeftEquipUID);
        kind = ZVMEquipTemplet.Find(piece?.m_ItemEquipID ?? 0);
        return piece is not null && kind is not null;
    }

    /// <summary>The button works on the piece that lies on the anvil when it is clicked.</summary>
    protected void Bind(ZVCUIComStateButton button, Action<ZVMEquipItemData, ZVMEquipTemplet> work) =>
        ZVCUtil.SetBindFunction(
            button,
            () =>
            {
                if (HasPiece(out var piece, out var kind))
                {
                    work(piece, kind);
                }
            }
        );

    protected abstract void Show(ZVMEquipItemData piece, ZVMEquipTemplet kind, bool bForce);
}
