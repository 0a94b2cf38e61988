/*
 * Sets the price in pieces for obtaining a unit, and tells whether a player can pay it.
 * LoadFromLUA gives no entry when the contents version check or a required field fails. Validate
 * then compares the amounts with each other and looks up the item and the unit, so both kinds of
 * templet must be loaded before it. CanExchange only compares stock with price; it takes no pieces
 * and grants no unit.
 */
namespace Veltrane.Model;

/// <summary>The exchange of a unit's pieces for the unit. The first one costs more than those that follow.</summary>
public sealed partial class ZVMPieceTemplet : IZVMTemplet
{
    /// <summary>The item that is exchanged.</summary>
    public int m_PieceId;

    public int m_PieceGetUintId;

    /// <summary>Pieces while the unit has never been collected.</summary>
    public int m_PieceReqFirst;

    public int m_PieceReq;
    public string m_OpenTag = "";

    public int Key => m_PieceId;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static ZVMPieceTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var templet = new ZVMPieceTemplet();
        var complete =
            cZVMLua.GetData("m_PieceID", ref templet.m_PieceId)
            & cZVMLua.GetData("m_PieceGetUnitID", ref templet.m_PieceGetUintId)
            & cZVMLua.GetData("m_PieceReq_First", ref templet.m_PieceReqFirst)
            & cZVMLua.GetData("m_PieceReq", ref templet.m_PieceReq);
        // The tag is read only when the data format has it, and its result stays out of the
        // completeness check, so a row without a tag still loads and keeps the field's initial
        // value.
        if (ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.OPEN_TAG_PIECE))
        {
            cZVMLua.GetData("m_OpenTag", ref templet.m_OpenTag);
        }

        return complete ? templet : null;
    }

    public ZVM_ERROR_CODE CanExchange(ZVMUserData userData)
    {
        // With 50 pieces for the first and 30 for later ones, a player who holds 40 is refused
        // until the unit counts as collected. Holding exactly the needed number is enough.
        var need = userData.m_ArmyData.IsCollectedUnit(m_PieceGetUintId) ? m_PieceReq : m_PieceReqFirst;
        return userData.m_InventoryData.GetCountMiscItem(m_PieceId) < need
            ? ZVM_ERROR_CODE.NEC_FAIL_ITEM_INSUFFICIENT_COUNT
            : ZVM_ERROR_CODE.NEC_OK;
    }

    public void Validate()
    {
        if (m_PieceReqFirst < 1)
        {
            Log.ErrorAndExit($"pieceReqFirst is empty, pieceId: {m_PieceId}, value: {m_PieceReqFirst}");
        }

        if (m_PieceReq < 1)
        {
            Log.ErrorAndExit($"pieceReq is empty, pieceId: {m_PieceId}, value: {m_PieceReq}");
        }

        if (ZVMItemManager.GetItemMiscTempletByID(m_PieceId) is null)
        {
            Log.ErrorAndExit($"piece id is invalid, pieceId: {m_PieceId}");
        }

        ValidateUnit();
        // Equal amounts are rejected as well: 50 first and 50 later fails, 50 and 49 passes.
        if (m_PieceReq >= m_PieceReqFirst)
        {
            Log.ErrorAndExit($"m_PieceReqFirt({m_PieceReqFirst}) mubst be bigger than m_PieceReq({m_PieceReq}), pieceId: {m_PieceId}");
        }
    }

    /// <summary>
    /// The unit must exist. Where the data format has open tags, an exchange that is open must also
    /// lead to a unit whose collection tag is open; a closed exchange may point to a closed unit.
    /// </summary>
    void ValidateUnit()
    {
        var unit = ZVMUnitTempletBase.Find(m_PieceGetUintId);
        if (unit is null)
        {
            Log.ErrorAndExit($"unit id is invalid, pieceId: {m_PieceId} pieceGetUnitId: {m_PieceGetUintId}");
        }
        else if (
            ZVMContentsVersionManager.HasDFChangeTagType(DataFormatChangeTagType.OPEN_TAG_PIECE)
            && EnableByTag
            && !unit.CollectionEnableByTag
        )
        {
            Log.ErrorAndExit($"Unit BasicTag is closed, pieceId: {m_PieceId} pieceGetUnitId: {m_PieceGetUintId}");
        }
    }
}
