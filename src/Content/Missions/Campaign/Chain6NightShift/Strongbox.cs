/*
 * Gives a box a lid that swings open and a fountain of coins. The action from CreateFiller builds
 * both as children of the box and hands them to a Strongbox component, whose PayOut later opens
 * the one and activates the other.
 */
using Skyline.Content.Missions.Props;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Missions.Campaign.Chain6NightShift;

/// <summary>A box of wages that bursts open and throws out its money when it pays.</summary>
internal sealed class Strongbox(SceneObject lid, SceneObject money) : Component
{
    /// <summary>
    /// It loops, so coins keep coming for as long as the money is active: at 70 a second and about
    /// 1.5 seconds of life, roughly 105 are in the air once the first burst is gone.
    /// </summary>
    private static readonly ParticleSettings Coins = new()
    {
        Shape = EffectShape.Dot, Burst = 60, Rate = 70f, Duration = 1f, IsLooping = true, Lifetime = (1.2f, 1.8f), Speed = (4.5f, 7f),
        Spread = 28f, Size = (0.14f, 0.22f), Gravity = 9f, Glow = 0.3f,
        Colors = new Gradient((0f, Color.Hex(0xFFC531)), (1f, Color.Hex(0xFFD75E))),
    };

    /// <summary>Returns what adds the lid and the money to a box.</summary>
    public static Action<SceneObject> CreateFiller(Material paint)
    {
        // Made once per filler, outside the returned action, so the boxes it fills share one lid
        // mesh.
        MeshLods cover = NightMeshes.StrongboxLid();
        return box =>
        {
            var lid = new SceneObject("Lid", box) { LocalPosition = new(0f, 0.9f, -0.55f) };
            lid.Add(new MeshRenderer(cover, paint) { OutlineWidth = 0.014f });
            // Inactive from the start, which holds the coins back until PayOut.
            var money = new SceneObject("Money", box)
            {
                LocalPosition = Maths.Up * 1.2f, LocalRotation = Maths.Euler(-90f, 0f, 0f), IsActive = false,
            };
            money.Add(new ParticleEffect(Coins));
            box.Add(new Strongbox(lid, money));
        };
    }

    /// <summary>
    /// Sets fixed values and doesn't add to the old ones, so a second call leaves the lid at the
    /// same angle.
    /// </summary>
    public void PayOut()
    {
        lid.LocalRotation = Maths.Euler(-105f, 0f, 0f);
        money.IsActive = true;
    }
}
