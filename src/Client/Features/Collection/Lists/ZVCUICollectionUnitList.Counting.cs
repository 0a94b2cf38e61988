namespace Veltrane.Client;

// Who is listed, and who of them the player has. The home screen counts with the same rules.
public sealed partial class ZVCUICollectionUnitList
{
    /// <summary>Distance between the ids of a ship's stages.</summary>
    const int StageStep = 1000;

    const int EarlierStages = 5;

    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    /// <summary>Adds to both counts.</summary>
    /// <returns>Display copies at full growth, if they are asked for.</returns>
    public static List<ZVMUnitData> UpdateCollectionUnitList(
        ref int collectionUnit,
        ref int totalUnit,
        ZVM_UNIT_TYPE eUnitType,
        bool getUnitDataList
    )
    {
        List<ZVMUnitData> copies = [];
        foreach (var entry in ZVCCollectionManager.GetUnitData())
        {
            if (!IsListed(entry, eUnitType))
            {
                continue;
            }

            collectionUnit += IsHasUnit(eUnitType, entry.m_UnitID) ? 1 : 0;
            totalUnit++;
            if (getUnitDataList && ZVCUtil.MakeDummyUnit(entry.m_UnitID, bSetMaximum: true) is { } copy)
            {
                copies.Add(copy);
            }
        }

        return copies;
    }

    /// <summary>Some are listed only once the player has them.</summary>
    static bool IsListed(ZVMCollectionUnitTemplet entry, ZVM_UNIT_TYPE type) =>
        entry.m_ZVM_UNIT_TYPE == type
        && entry.UnitTemplet is { PickupEnableByTag: true }
        && (!entry.m_bExclude || IsHasUnit(type, entry.m_UnitID));

    /// <summary>Whether the player has ever had it. The collection lists ships in their last stage, which few have reached.</summary>
    public static bool IsHasUnit(ZVM_UNIT_TYPE type, int UnitID)
    {
        if (Army is not { } army)
        {
            return false;
        }

        var stages = type == ZVM_UNIT_TYPE.NUT_SHIP ? EarlierStages : 0;
        for (var stage = 0; stage <= stages; stage++)
        {
            if (army.IsCollectedUnit(UnitID - (stage * StageStep)))
            {
                return true;
            }
        }

        return false;
    }
}
