/*
 * Holds one unit row of a collection event, read whole in the constructor. The style type is
 * parsed there, while the unit id is checked only in Validate, which needs the unit tables. Both
 * report through Require, which puts the grade group and the unit id in front of the message.
 */
namespace Veltrane.Model;

/// <summary>A unit to be collected. Merges consume and produce by its grade group.</summary>
public sealed class ZVMEventCollectionDetailTemplet : IComparable<ZVMEventCollectionDetailTemplet>
{
    public ZVMEventCollectionDetailTemplet(ZVMLua lua)
    {
        // The group id and the key are set first because Require puts both into its message if the
        // type name below cannot be parsed.
        CollectionGradeGroupId = lua.GetInt32("CollectionGradeGroupID");
        Key = lua.GetInt32("CollectionGoodsID");
        CollectionGoodsStrId = lua.GetString("CollectionGoodsStrID");
        CollectionGoodsEffect = lua.GetBoolean("CollectionGoodsEffect");
        CollectionGoodsRatio = lua.GetInt32("CollectionGoodsRatio");
        var typeName = lua.GetString("CollectionGoodsType");
        Require(
            Enum.TryParse(typeName, out ZVM_UNIT_STYLE_TYPE type),
            $"CollectionGoodsType 값이 올바르지 않음. collectionGoodsType:{typeName}"
        );
        CollectionGoodsType = type;
    }

    /// <summary>The unit's id.</summary>
    public int Key { get; }

    public int CollectionGradeGroupId { get; }
    public string? CollectionGoodsStrId { get; }
    public bool CollectionGoodsEffect { get; }
    public int CollectionGoodsRatio { get; }
    public ZVM_UNIT_STYLE_TYPE CollectionGoodsType { get; }

    public void Validate() =>
        Require(ZVMUnitManager.GetUnitTempletBase(Key) is not null, $"대상 유닛 정보를 찾을 수 없음. collectionGoodsId:{Key}");

    /// <summary>
    /// Orders by unit id alone. A null sorts before any unit.
    /// </summary>
    public int CompareTo(ZVMEventCollectionDetailTemplet? other) => other is null ? 1 : Key.CompareTo(other.Key);

    void Require(bool holds, string message) =>
        ZVMTempletError.Require(holds, $"[ZVMEventCollectionDetailTemplet:{CollectionGradeGroupId}:{Key}] {message}");
}
