using Skyline.Engine.Animation;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Enemies.Shared;

/// <summary>Builds that several kinds of enemy share.</summary>
internal static class FighterBuilds
{
    public static readonly HumanProportions Broad = new()
    {
        Height = 2.0f, Head = 1.02f, Hands = 1.25f, Feet = 1.16f, Shoulders = 1.28f, Hips = 1.06f,
    };

    public static readonly HumanBuild Heavy = new()
    {
        Waist = 1.16f, Neck = 1.25f, Shoulders = 1.12f, UpperArms = 1.32f, Forearms = 1.3f, Thighs = 1.14f, Calves = 1.12f,
    };
}
