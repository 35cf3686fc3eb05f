using System.Numerics;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;

namespace Skyline.Content.Missions.Props;

/// <summary>Lets off one shell after another above its object.</summary>
internal sealed class Fireworks(IReadOnlyList<SceneObject> shells) : Component
{
    private const double Interval = 0.45;
    private const float Height = 10f;

    private static readonly uint[] Colors = [0xFFD24A, 0xFF6A5C, 0x6FD0FF, 0x9BE564, 0xE58BFF];

    private double _next;
    private int _count;

    public static void AddTo(SceneObject sky)
    {
        sky.Add(new Fireworks([.. Colors.Select(Build)]));

        SceneObject Build(uint color, int index)
        {
            var place = Vector3.Transform(new Vector3(0f, Height + index % 3 * 8f, 14f), Maths.Euler(0f, index * 144f, 0f));
            var shell = new SceneObject("Shell", sky) { LocalPosition = place, LocalScale = new Vector3(2f), IsActive = false };
            Array.ForEach(CutsceneProps.Firework(Color.Hex(color)), particles => shell.Add(new ParticleEffect(particles)));
            return shell;
        }
    }

    protected override void OnFrame()
    {
        if (Runtime.Clock.GameTime >= _next)
        {
            _next = Runtime.Clock.GameTime + Interval;
            var shell = shells[_count++ % shells.Count];
            shell.IsActive = false;
            shell.IsActive = true;
            GlobalAudioPlayer.PlaySFXAtPosition(CutsceneSounds.Firework.Key, shell.Position);
        }
    }
}
