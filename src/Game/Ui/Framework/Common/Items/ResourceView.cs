/*
 * Displays the icon and amount of a ResourceViewModel and gives that model its own element on
 * binding, so other code can locate the view.
 */
using System.Globalization;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>Shows a resource's icon and amount.</summary>
public sealed class ResourceView : ComponentViewBase<ResourceViewModel>
{
    public string AmountTextFormat { get; init; } = "+{0}";

    public required Image Icon { get; init; }

    public required Label AmountLabel { get; init; }

    public Sprite? IconSprite
    {
        set => Icon.Sprite = value;
    }

    public int Amount
    {
        // With the default format, 250 becomes +250, without group separators.
        set => AmountLabel.Text = string.Format(CultureInfo.InvariantCulture, AmountTextFormat, value);
    }

    protected override void OnBind() => ViewModel.ViewTransform.Value = Object.Get<Element>();
}
