/*
 * Writes a district's name, colour and sprites into the panel's elements and keeps a built
 * component under ListParent for a counter in the list. The setters and the AddMember and
 * RemoveMember pair answer to the binding names in DistrictProgressionCountersViewModel, so a
 * rename must be made on both sides.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Summary;

/// <summary>Shows a district's name and builds an entry for each counter.</summary>
public sealed class DistrictProgressionCountersView : ComponentViewBase<DistrictProgressionCountersViewModel>
{
    private readonly Dictionary<DistrictProgressionCounterViewModel, Component> _entries = [];

    public required LocalizedCanvasTextController NameText { get; init; }

    public required Image Background { get; init; }

    public required Image Decor { get; init; }

    public required SceneObject ListParent { get; init; }

    public string? DistrictName
    {
        set => NameText.SetKey(value);
    }

    public Color DistrictFontColor
    {
        set => NameText.FraseText!.Color = value;
    }

    public Sprite? CounterBg
    {
        set => Background.Sprite = value;
    }

    public Sprite? CounterDecor
    {
        set => Decor.Sprite = value;
    }

    /// <summary>
    /// Expects a member that is not in the map yet: a second add would overwrite its component, and
    /// RemoveMember could then destroy just the later one.
    /// </summary>
    public void AddMember(DistrictProgressionCounterViewModel member) =>
        _entries[member] = (Component)ComponentFactory.Build(member, ListParent, useDi: true);

    public void RemoveMember(DistrictProgressionCounterViewModel member)
    {
        // Drops the key and hands back the component in one step; an unknown member changes
        // nothing.
        if (_entries.Remove(member, out var entry))
        {
            entry.Object.Destroy();
        }
    }
}
