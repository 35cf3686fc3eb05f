namespace Skyline.Engine.Desktop.Rendering;

/// <summary>How a person is drawn who may cover the hero.</summary>
/// <param name="Likelihood">From 0 for somebody who can't to 1.</param>
/// <param name="Opacity">Of all of him; the hero shows through him anyway.</param>
internal readonly record struct Cover(float Likelihood, float Opacity)
{
    public static readonly Cover None = new(0f, 1f);
}
