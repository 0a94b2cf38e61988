using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Client;

public static partial class ZVCUIManager
{
    /// <summary>When a screen's layout and object are given up. A clean-up takes all flags up to its own.</summary>
    public enum eUIUnloadFlag
    {
        DEFAULT,

        /// <summary>Unloaded when a battle begins or ends.</summary>
        ON_PLAY_GAME,

        ONLY_MEMORY_SHORTAGE,

        /// <summary>Unloaded only by the return to the patch scene.</summary>
        NEVER_UNLOAD,
    }

    /// <summary>A screen's layout, and the one screen made of it. Whoever keeps it asks <see cref="IsValid"/> before using it again.</summary>
    public sealed class LoadedUIData
    {
        /// <summary>The screen's object is gone: its class forgets its instance.</summary>
        public delegate void OnCleanupInstance();

        readonly SceneObject? parent;
        ZVCAssetResourceData? assetData;
        ZVCUIBase? instance;
        OnCleanupInstance? dOnCleanupInstance;

        public LoadedUIData(int key, ZVCAssetResourceData? assetData, SceneObject? parent, OnCleanupInstance? onCleanupInstance)
        {
            this.key = key;
            this.assetData = assetData;
            this.parent = parent;
            dOnCleanupInstance = onCleanupInstance;
            bundleName = assetData?.m_ZVMAssetName.m_BundleName ?? "";
            assetName = assetData?.m_ZVMAssetName.m_AssetName ?? "";
            if (assetData is null)
            {
                Log.Error("assetData is Null!");
            }
        }

        public int key { get; }

        public string bundleName { get; }

        public string assetName { get; }

        public eUIUnloadFlag eUnloadFlag { get; private set; }

        /// <summary>Loaded for a scene that has not begun yet: a memory clean-up spares it.</summary>
        public bool IsOpenReserved { get; set; }

        public bool IsLoadComplete => assetData is not null && (HasInstance || assetData.IsDone());

        public bool HasInstance => instance is { IsDestroyed: false };

        public bool HasAssetResourceData => assetData is not null;

        public bool IsUIOpen => instance is { IsDestroyed: false, IsOpen: true };

        /// <summary>The screen, made when it is first asked for; none while its layout is still loading.</summary>
        public ZVCUIBase? GetInstance() => GetInstance<ZVCUIBase>();

        public T? GetInstance<T>()
            where T : ZVCUIBase
        {
            if (!HasInstance)
            {
                instance = Create<T>();
            }

            return instance as T;
        }

        /// <summary>False while it is loading, or when the layout holds no such screen.</summary>
        public bool CheckLoadAndGetInstance<T>([NotNullWhen(true)] out T? loaded)
            where T : ZVCUIBase
        {
            loaded = IsLoadComplete ? GetInstance<T>() : null;
            return loaded is not null;
        }

        /// <summary>Gives up this screen now.</summary>
        public void CloseInstance()
        {
            if (assetData is not null)
            {
                ZVCAssetResourceManager.CloseResource(assetData);
                assetData = null;
            }

            if (instance is { IsDestroyed: false } screen)
            {
                screen.Close();
                DestroyInstance();
            }

            CleanUp();
            InstanceClosed(this);
        }

        public override string ToString() =>
            IsLoadComplete ? $"{key} : {bundleName}.{assetName} ({eUnloadFlag})" : $"{key} : {bundleName}.{assetName} Loading..";

        internal void DestroyInstance()
        {
            if (instance is { IsDestroyed: false } screen)
            {
                Contain(screen, static ui => ui.OnCloseInstance());
                screen.Object?.Destroy();
            }

            instance = null;
            CleanUp();
        }

        /// <summary>The screen was shown but never came to open: something failed on the way.</summary>
        internal bool HasFailedToOpen =>
            instance is { IsDestroyed: false, IsOpen: false } screen && screen.Object.IsActive && !ReferenceEquals(screen, m_PreparingUI);

        internal bool Holds(ZVCUIBase screen) => ReferenceEquals(instance, screen);

        internal void CloseScreen()
        {
            if (instance is { IsDestroyed: false } screen)
            {
                screen.Close();
            }
        }

        internal bool IsOpenOverlay => IsUIOpen && instance!.eUIType == ZVCUIBase.eMenutype.Overlay;

        T? Create<T>()
            where T : ZVCUIBase
        {
            if (assetData is null || !assetData.IsDone() || assetData.GetAsset<Layout>() is not { } layout)
            {
                return null;
            }

            var made = layout.Create(parent);
            if (made.GetComponent<T>() is not { } screen)
            {
                made.Destroy();
                return null;
            }

            OpenUI(made);
            eUnloadFlag = screen.UnloadFlag;
            return screen;
        }

        void CleanUp()
        {
            var callback = dOnCleanupInstance;
            dOnCleanupInstance = null;
            callback?.Invoke();
        }
    }
}
