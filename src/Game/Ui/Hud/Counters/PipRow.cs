using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Hud.Counters;

/// <summary>A row of pips that light up one by one; each has an element group and an animator with the two clips.</summary>
public sealed class PipRow(IReadOnlyList<SceneObject> items)
{
    public const string ShowItemAnimationName = "HitDamage_Show";
    public const string HideItemAnimationName = "HitDamage_Hide";

    /// <summary>The first pip comes first.</summary>
    public IReadOnlyList<SceneObject> Items { get; } = items;

    public void SetCount(int count)
    {
        for (var i = 0; i < Items.Count; i++)
        {
            Items[i].IsActive = i < count;
            Items[i].Require<ElementGroup>().Opacity = 1f;
        }
    }

    /// <summary>An index outside the row does nothing.</summary>
    public void Light(int index) => Items.ElementAtOrDefault(index)?.Require<UiAnimator>().Play(ShowItemAnimationName);

    public void HideAllItems()
    {
        foreach (var item in Items)
        {
            item.Require<ElementGroup>().Opacity = 0f;
            item.Require<UiAnimator>().Play(HideItemAnimationName);
        }
    }
}
