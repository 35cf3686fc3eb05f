using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Ui.Progression;

/// <summary>A bar in a district's colours.</summary>
public sealed record ExperienceBar(Slider Slider, Box Background, Box Fill)
{
    public void SetBackgroundColors(Color first, Color second) =>
        Background.Style = Background.Style with { Fill = first, FillEnd = second };

    public void SetFillColors(Color first, Color second) => Fill.Style = Fill.Style with { Fill = first, FillEnd = second };
}
