/*
 * Holds what may be shown for one place: a templet with its key and the rows that share it.
 * LoadFromLUA builds the rows, the loader groups them by Key, and GetRandomData picks one that
 * suits the player. Validate only logs; faulty rows stay in the list.
 */
namespace Veltrane.Client;

public static partial class ZVCLoadingScreenManager
{
    /// <summary>The pictures that one place may show.</summary>
    public sealed class ZVCLoadingScreenTemplet(int key, List<LoadingScreenData> data) : IZVMTemplet
    {
        public int Key { get; } = key;

        public List<LoadingScreenData> m_lstLoadingScreenData { get; } = data;

        /// <summary>
        /// The tag is asked anew at each draw, while a met unlock is remembered until it is reset.
        /// Null when no row passes both.
        /// </summary>
        public LoadingScreenData? GetRandomData(ZVMUserData user) =>
            Draw(m_lstLoadingScreenData.FindAll(row => row.EnableByTag && row.Unlock.IsMet(user)));

        public void Join() { }

        public void Validate()
        {
            foreach (var row in m_lstLoadingScreenData)
            {
                if (ZVMTempletContainer<ZVCLoadingImgTemplet>.Find(row.m_ImgID) is null)
                {
                    Log.Error($"{row.m_eContentType} {row.m_ContentValue} : ImageID {row.m_ImgID} Not exist!");
                }
            }

            // IsAlwaysMet needs no player, so this can be checked on the table alone. Without such
            // a row a new player's draw may find nothing.
            if (!m_lstLoadingScreenData.Exists(static row => row.Unlock.IsAlwaysMet))
            {
                Log.Error($"{Key} : Every Loading Screen Data has unlock condition, potential error");
            }
        }
    }

    /// <summary>One picture with its line of text.</summary>
    public sealed class LoadingScreenData : IZVMTemplet
    {
        public eGameContentsType m_eContentType;

        /// <summary>The warfare, dungeon, episode ... or 0 for all of that kind.</summary>
        public int m_ContentValue;

        public int m_ImgID;

        /// <summary>Empty: any tip.</summary>
        public string m_DescStrID = "";

        public string m_OpenTag = "";

        public LoadingUnlock Unlock { get; private init; } = null!;

        /// <summary>
        /// Not unique among rows: several pictures for one place share it on purpose.
        /// </summary>
        public int Key => BuildKey(m_eContentType, m_ContentValue);

        public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

        public static LoadingScreenData? LoadFromLUA(ZVMLua lua)
        {
            if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
            {
                return null;
            }

            var data = new LoadingScreenData { Unlock = new LoadingUnlock(UnlockInfo.LoadFromLua(lua, nullable: true)) };
            // Kind and picture are required, and the single & reads both in any case. The three
            // fields below are optional: a row without a value gets 0 and so stands for its whole
            // kind.
            var isComplete = lua.GetData("m_eContentType", out data.m_eContentType) & lua.GetData("m_ImgID", ref data.m_ImgID);
            lua.GetData("m_ContentValue", out data.m_ContentValue, 0);
            lua.GetData("m_DescStrID", out data.m_DescStrID, "");
            lua.GetData("m_OpenTag", out data.m_OpenTag, "");
            return isComplete ? data : null;
        }

        public void Join() { }

        public void Validate() { }
    }
}
