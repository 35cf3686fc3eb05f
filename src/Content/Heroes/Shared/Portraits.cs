using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Heroes.Shared;

/// <summary>What all hero portraits share.</summary>
internal static class Portraits
{
    public const float Line = 2.6f;
    public const string Shoulders = "M15 83 Q20 76 34 75 L66 75 Q80 76 85 83 A48 48 0 0 1 15 83 Z";

    public static VectorSprite Backdrop(string name, Color top, Color bottom) => new VectorSprite(name, 100f, 100f)
        .Fill("M50 1 A49 49 0 1 0 50 99 A49 49 0 1 0 50 1 Z", Palette.Ink)
        .Fill("M50 5 A45 45 0 1 0 50 95 A45 45 0 1 0 50 5 Z", top with { A = 0.75f }, bottom);
}
