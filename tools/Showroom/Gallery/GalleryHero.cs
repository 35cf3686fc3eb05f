using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Showroom.Gallery;

/// <summary>A hero with sample stats.</summary>
internal sealed record GalleryHero(string Name, Color Color, int Level, float Progress, float Might, float Speed, float Guard)
{
    public static readonly GalleryHero[] All =
    [
        new("Velkar", Palette.Teal, 12, 0.7f, 0.55f, 0.85f, 0.45f),
        new("Tolvark", Palette.SunDeep, 9, 0.35f, 0.7f, 0.5f, 0.9f),
        new("Gromdar", Palette.Mist, 7, 0.9f, 1f, 0.25f, 0.8f),
        new("Quillon", Palette.Lime, 5, 0.15f, 0.4f, 1f, 0.3f),
        new("Valdric", Palette.Sky, 3, 0.5f, 0.65f, 0.6f, 0.75f),
        new("Ylvra", Palette.Coral, 1, 0.05f, 0.8f, 0.55f, 0.35f),
    ];
}
