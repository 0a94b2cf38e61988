/*
 * Moves asynchronous opens forward, one step for each Update call. Finished assets leave their
 * list first; only when that list is empty are waiting objects started as routines and finished
 * ones taken off theirs. Closes that were put off during loading are carried out once both lists
 * are empty. OpenResource and OpenInstance fill the lists and set the counts that progress is
 * measured against.
 */
namespace Veltrane.Client;

/// <remarks>What comes over several frames.</remarks>
public static partial class ZVCAssetResourceManager
{
    const int MaxInstancesAtOnce = 101;

    static Maker? maker;
    static int m_AsyncInstantLoadingCount;

    public static bool IsLoadEndResource() => m_linklistZVCResourceDataAsync.Count == 0;

    public static bool IsLoadEndInstant() => m_linklistZVCInstanceDataAsync.Count == 0;

    /// <summary>Nothing is loading. The next progress starts anew.</summary>
    public static bool IsLoadEnd()
    {
        if (!IsLoadEndResource() || !IsLoadEndInstant())
        {
            return false;
        }

        m_ResourceDataLoadCountMax = m_InstantDataLoadCountMax = 0;
        return true;
    }

    /// <summary>From 0 to 1; assets are the first half, objects the second.</summary>
    public static float GetLoadProgress() =>
        Half(m_linklistZVCResourceDataAsync.Count, m_ResourceDataLoadCountMax)
        + Half(m_linklistZVCInstanceDataAsync.Count, m_InstantDataLoadCountMax);

    /// <summary>Once a frame.</summary>
    public static void Update()
    {
        FinishResources();
        // An asset opened by a callback just now also holds the objects back until it is done.
        if (!IsLoadEndResource())
        {
            return;
        }

        StartInstances();
        FinishInstances();
        if (IsLoadEndInstant())
        {
            CloseReserved();
        }
    }

    /// <summary>
    /// The max is the list's length right after the latest asynchronous open. With a max of 10 and
    /// 4 left, the half stands at (1 - 0.4) * 0.5 = 0.3. A max of 0 counts as a finished half and
    /// avoids dividing by zero.
    /// </summary>
    static float Half(int left, int max) => max == 0 ? 0.5f : (1 - ((float)left / max)) * 0.5f;

    static void FinishResources()
    {
        for (var node = m_linklistZVCResourceDataAsync.First; node is not null; )
        {
            var data = node.Value;
            if (data.IsDone())
            {
                // The asset is still listed during its callback, so a close made there is reserved
                // and not carried out at once. The next node is read only afterwards, so assets
                // the callback opens are visited in this same pass.
                data.callBack?.Invoke(data);
                var done = node;
                node = node.Next;
                m_linklistZVCResourceDataAsync.Remove(done);
            }
            else
            {
                node = node.Next;
            }
        }
    }

    static void StartInstances()
    {
        while (m_linklistZVCInstanceDataAsyncReady.First is { } first && m_AsyncInstantLoadingCount < MaxInstancesAtOnce)
        {
            m_linklistZVCInstanceDataAsyncReady.RemoveFirst();
            m_AsyncInstantLoadingCount++;
            first.Value.m_fTime = (float)Time.Now;
            if (maker is null or { IsDestroyed: true })
            {
                maker = new SceneObject("AssetResourceManager") { SurvivesSceneLoad = true }.AddComponent<Maker>();
            }

            maker.StartRoutine(LoadInstanceAsync(first.Value));
        }
    }

    static void FinishInstances()
    {
        for (var node = m_linklistZVCInstanceDataAsync.First; node is not null; )
        {
            // Read before the removal, which cuts the node's links.
            var next = node.Next;
            if (node.Value.m_bLoad || node.Value.GetLoadFail())
            {
                m_linklistZVCInstanceDataAsync.Remove(node);
                m_AsyncInstantLoadingCount--;
            }

            node = next;
        }
    }

    static void CloseReserved()
    {
        foreach (var instance in Take(m_setZVCAssetInstanceDataToReservedClose))
        {
            EngineLog.Warning(
                $"m_qZVCAssetInstanceDataToReservedClose Processing, assetName : {instance.m_InstantOrg?.m_ZVMAssetName.m_AssetName}"
            );
            // The asynchronous list is empty by now, so CloseInstance unloads the object instead
            // of reserving it again.
            CloseInstance(instance);
        }

        foreach (var data in Take(m_setZVCAssetResourceDataToReservedClose))
        {
            // OpenAgain raises the count but leaves the reservation in the set, so an asset opened
            // again since its close has a count of 1 or more and must stay.
            if (data.m_RefCount < 1)
            {
                DeleteResource(data);
            }
        }
    }

    /// <summary>Empties the set before its entries are closed, since closing one may reserve others.</summary>
    static T[] Take<T>(HashSet<T> reserved)
    {
        if (reserved.Count == 0)
        {
            return [];
        }

        var taken = reserved.ToArray();
        reserved.Clear();
        return taken;
    }

    sealed class Maker : Component;
}
