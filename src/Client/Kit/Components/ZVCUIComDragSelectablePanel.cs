using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// Pages that the player swipes through. Three objects serve any number of pages: the present one and its neighbours, which the owner
/// fills when they come up.
/// </summary>
public sealed partial class ZVCUIComDragSelectablePanel : Component, IBeginDrag, IDrag, IEndDrag, IScroll
{
    SceneObject? currentItem;
    SceneObject? prevItem;
    SceneObject? nextItem;
    bool m_bBannerRotation;
    bool m_bPauseUpdate;
    float m_fAutomoveDeltaTime;
    float m_fOffset;

    /// <summary>Makes or lends a page.</summary>
    [NotInLayout]
    public Func<SceneObject>? dOnGetObject;

    [NotInLayout]
    public Action<SceneObject>? dOnReturnObject;

    /// <summary>Fills a page by its number.</summary>
    [NotInLayout]
    public Action<SceneObject, int>? dOnProvideData;

    [NotInLayout]
    public Action<int>? dOnIndexChangeListener;

    /// <summary>Whether a page is the present one; told only where the pages go round.</summary>
    [NotInLayout]
    public Action<SceneObject, bool>? dOnFocus;

    /// <inheritdoc cref="dOnFocus"/>
    [NotInLayout]
    public Action<SceneObject, Color>? dOnFocusColor;

    public Color m_FocusColor = Color.White;
    public Color m_UnFocusColor = new(0.5f, 0.5f, 0.5f, 1);

    /// <summary>As large as a page.</summary>
    public SceneObject? m_rtContentRect;

    public ZVCUIComStateButton? m_csbtnPrev;
    public ZVCUIComStateButton? m_csbtnNext;
    public ZVCUIComDotList? m_dotList;
    public Vector2 m_vScrollDirection = Vector2.UnitX;
    public Vector2 Spacing;
    public float m_fMenuMoveTime = 0.4f;
    public bool m_bAutoMove;

    /// <summary>Seconds.</summary>
    public float m_fAutoMoveTime;

    public Ease m_eEase = Ease.OutQuad;
    public float m_fMoveRate = 1;

    /// <summary>The part of a page that a drag moves at most.</summary>
    public float m_fDragLimitRate = 0.4f;

    /// <summary>Distance from which on a drag turns the page.</summary>
    public float m_fMoveThreshold = 10;

    [NotInLayout]
    public int TotalCount
    {
        get;
        set
        {
            field = value;
            m_dotList?.SetMaxCount(value);
        }
    }

    [NotInLayout]
    public int CurrentIndex { get; set; }

    public Vector2 ScrollDirection => Vector2.Normalize(m_vScrollDirection);

    SceneObject?[] Items => [prevItem, currentItem, nextItem];

    Vector2 Step => ((m_rtContentRect?.Size ?? default) + Spacing) * ScrollDirection;

    /// <param name="bBannerRotation">The last page is followed by the first.</param>
    public void Init(bool bBannerRotation, bool bUseHotkey)
    {
        if (m_rtContentRect is null)
        {
            Log.Error($"{Name} : Content Rect Null!");
            return;
        }

        m_bBannerRotation = bBannerRotation;
        BindArrow(m_csbtnPrev, ToPrevItem, bUseHotkey, -m_vScrollDirection);
        BindArrow(m_csbtnNext, ToNextItem, bUseHotkey, m_vScrollDirection);
    }

    public SceneObject? GetCurrentItem() => currentItem;

    public float GetDragOffset() => m_fOffset;

    public void SetArrow(bool bForceHide = false)
    {
        ZVCUtil.SetGameobjectActive(m_csbtnPrev, !bForceHide && (m_bBannerRotation ? TotalCount > 1 : CurrentIndex > 0));
        ZVCUtil.SetGameobjectActive(m_csbtnNext, !bForceHide && (m_bBannerRotation ? TotalCount > 1 : CurrentIndex < TotalCount - 1));
    }

    public void Prepare()
    {
        CleanUp();
        (currentItem, nextItem, prevItem) = (GetObject(), GetObject(), GetObject());
    }

    public void CleanUp()
    {
        foreach (var item in Items)
        {
            if (item is not null)
            {
                dOnReturnObject?.Invoke(item);
            }
        }

        (currentItem, nextItem, prevItem) = (null, null, null);
    }

    public void SetIndex(int index)
    {
        if (currentItem is null)
        {
            Prepare();
        }

        CurrentIndex = index;
        ProvideData(prevItem, index - 1);
        ProvideData(currentItem, index);
        ProvideData(nextItem, index + 1);
        Reposition(bAnimate: false);
        TellPage();
    }

    public void ToNextItem() => Turn(1);

    public void ToPrevItem() => Turn(-1);

    public void Reposition(bool bAnimate)
    {
        for (var place = -1; place <= 1; place++)
        {
            if (Items[place + 1] is not { } item)
            {
                continue;
            }

            Tweens.Stop(item);
            if (bAnimate)
            {
                item.TweenAnchored(Step * place, m_fMenuMoveTime).Eased(m_eEase);
            }
            else
            {
                item.AnchoredPosition = Step * place;
            }
        }

        currentItem?.MakeLast();
    }

    protected override void OnFrame()
    {
        if (m_bPauseUpdate || !m_bAutoMove || TotalCount <= 1 || m_fAutoMoveTime <= 0)
        {
            return;
        }

        m_fAutomoveDeltaTime += Time.Delta;
        // A page that left between press and release would take the click with it.
        if (m_fAutomoveDeltaTime > m_fAutoMoveTime && Input.TouchCount == 0)
        {
            ToNextItem();
        }
    }

    void Turn(int direction)
    {
        var wanted = CurrentIndex + direction;
        if (!m_bBannerRotation && (wanted < 0 || wanted >= TotalCount))
        {
            Reposition(bAnimate: true);
            return;
        }

        CurrentIndex = Wrap(wanted);
        var fresh = direction > 0 ? prevItem : nextItem;
        (prevItem, currentItem, nextItem) = direction > 0 ? (currentItem, nextItem, fresh) : (fresh, prevItem, currentItem);
        ProvideData(fresh, CurrentIndex + direction);
        fresh?.AnchoredPosition = (Step * direction) + DragWay();
        Reposition(bAnimate: true);
        m_fAutomoveDeltaTime = 0;
        TellPage();
    }

    void TellPage()
    {
        m_dotList?.SetIndex(CurrentIndex);
        if (!m_bBannerRotation || TotalCount > 0)
        {
            dOnIndexChangeListener?.Invoke(CurrentIndex);
        }

        SetArrow();
        Focus(prevItem, false);
        Focus(currentItem, true);
        Focus(nextItem, false);
    }

    void Focus(SceneObject? item, bool isFocused)
    {
        if (item is not null && m_bBannerRotation)
        {
            dOnFocus?.Invoke(item, isFocused);
            dOnFocusColor?.Invoke(item, isFocused ? m_FocusColor : m_UnFocusColor);
        }
    }

    void ProvideData(SceneObject? item, int index)
    {
        if (item is null)
        {
            return;
        }

        var page = m_bBannerRotation ? Wrap(index) : index;
        var exists = page >= 0 && page < TotalCount;
        item.SetActive(exists);
        if (exists)
        {
            dOnProvideData?.Invoke(item, page);
        }
    }

    int Wrap(int index) => TotalCount > 0 ? ((index % TotalCount) + TotalCount) % TotalCount : 0;

    SceneObject? GetObject()
    {
        var item = dOnGetObject?.Invoke();
        item?.SetParent(m_rtContentRect, keepWorld: false);
        return item;
    }

    static void BindArrow(ZVCUIComStateButton? arrow, Action turn, bool usesHotkey, Vector2 direction)
    {
        ZVCUtil.SetBindFunction(arrow, turn);
        if (usesHotkey && arrow is { m_HotkeyEventType: HotkeyEventType.None })
        {
            ZVCUtil.SetHotkey(arrow, ZVCInputManager.GetDirection(direction));
        }
    }
}
