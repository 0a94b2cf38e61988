using ClientPacket.Common;

namespace Veltrane.Gallery;

/// <summary>Who is signed in while the gallery is open: many widgets ask the running game what the player has.</summary>
static class GalleryPlayer
{
    const int CopiesOfAll = 2;
    const int OfEachItem = 300;

    /// <summary>The first of six.</summary>
    const int SubSkills = 2001;

    public static ZVMUserData User { get; } = new() { m_UserUID = 1, m_UserLevel = 60 };

    public static void SignIn()
    {
        Tests.OwnTables.Load(GalleryContent.Game.Root);
        ClientTables.Load();
        OpenAll();

        // Sounds are asked for by name alone.
        var scripts = (ScriptTexts)ZVMLua.Source!;
        scripts[FileList.Name] = FileList.Write(ContentTree.Read(GalleryContent.Game.Root));
        FillArmy(User.m_ArmyData);
        FillBags(User.m_InventoryData);

        // Disabled, the game holds the record and never starts. It misses the packed texts.
        var (language, frameRate) = (ZVCStringTable.GetNationalCode(), App.FrameRate);
        EngineLog.ToConsole = false;
        var game = new ZVCScenManager { Enabled = false };
        new SceneObject("Game").Attach(game);
        game.SetMyUserData(User);
        (EngineLog.ToConsole, EngineLog.IsEnabled, App.FrameRate) = (true, true, frameRate);
        GalleryContent.LoadTexts(language);
        ZVCBanManager.UpdatePVPBanData(BanAll());
    }

    /// <summary>As the local server does: a feature without its tag hides what belongs to it.</summary>
    static void OpenAll()
    {
        using var lua = new ZVMLua();
        List<string> contents = [];
        List<string> features = [];
        lua.LoadCommonPath("AB_SCRIPT", ZVMContentsVersionManager.FileName, bAddCompiledLuaPostFix: true);
        lua.GetData("ContentsTag", contents);
        lua.GetData("OpenTag", features);
        contents.ForEach(ZVMContentsVersionManager.AddTag);
        ZVMOpenTagManager.SetTagList(features);
    }

    /// <summary>Only cards that are asked to show bans and boosts do.</summary>
    static ZVMPvpBanResult BanAll()
    {
        var bans = new ZVMPvpBanResult();
        foreach (var kind in ZVMUnitTempletBase.Values)
        {
            bans.unitFinalBanList[kind.m_UnitID] = new() { m_UnitID = kind.m_UnitID, m_BanLevel = 2 };
            bans.operatorFinalBanList[kind.m_UnitID] = new() { m_OperatorID = kind.m_UnitID, m_BanLevel = 1 };
            bans.shipFinalBanList[kind.m_ShipGroupID] = new() { m_ShipGroupID = kind.m_ShipGroupID, m_BanLevel = 3 };
            bans.unitUpList[kind.m_UnitID] = new() { unitId = kind.m_UnitID, upLevel = 1 };
        }

        return bans;
    }

    static void FillArmy(ZVMArmyData army)
    {
        var uid = 0;
        foreach (var kind in ZVMUnitTempletBase.Values.Where(static kind => !kind.m_bMonster && !kind.IsEnv()))
        {
            for (var copy = 0; copy < CopiesOfAll; copy++)
            {
                switch (kind.m_ZVM_UNIT_TYPE)
                {
                    case ZVM_UNIT_TYPE.NUT_NORMAL when ZVCUtil.MakeDummyUnit(kind.m_UnitID, bSetMaximum: copy == 0) is { } unit:
                        unit.m_UnitUID = ++uid;
                        army.AddNewUnit(unit);
                        break;
                    case ZVM_UNIT_TYPE.NUT_SHIP:
                        army.AddNewShip(ZVMDungeonManager.MakeUnitDataFromID(kind.m_UnitID, ++uid, 20, 0, 0));
                        break;
                    case ZVM_UNIT_TYPE.NUT_OPERATOR when ZVCOperatorUtil.GetDummyOperator(kind, bSetMaximum: copy == 0) is { } one:
                        one.uid = ++uid;
                        one.subSkill = new() { id = SubSkills + (uid % 6), level = (byte)(copy == 0 ? 8 : 3) };
                        army.AddNewOperator(one);
                        break;
                }
            }
        }
    }

    static void FillBags(ZVMInventoryData bags)
    {
        foreach (var item in ZVMTempletContainer<ZVMItemMiscTemplet>.Values)
        {
            bags.AddItemMisc(item.Key, OfEachItem, 0);
        }

        foreach (var kind in ZVMTempletContainer<ZVMEquipTemplet>.Values)
        {
            var piece = ZVCEquipSortSystem.MakeTempEquipData(kind.Key);
            piece.m_ItemUid = kind.Key;
            bags.AddItemEquip(piece);
        }
    }
}
