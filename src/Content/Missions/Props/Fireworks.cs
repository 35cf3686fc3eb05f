using System.Numerics;
using Skyline.Content.Cutscenes.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Utilities.Coroutines;

namespace Skyline.Content.Missions.Props;

/// <summary>Lets off one shell after another above its object, and in the end the greatest.</summary>
internal sealed class Fireworks(IReadOnlyList<SceneObject> shells, SceneObject last) : Component
{
    private const double Interval = 0.3;
    private const float Height = 10f;

    /// <summary>Seconds until the last shell, which has to burst before the mission's results open.</summary>
    private const float LastDelay = 1.6f;

    private static readonly uint[] Colors = [0xFFD24A, 0xFF6A5C, 0x6FD0FF, 0x9BE564, 0xE58BFF];

    private double _next;
    private int _count;

    public bool IsFinishing { get; private set; }

    public static Fireworks AddTo(SceneObject sky, float size = 2f)
    {
        var last = new SceneObject("Last shell", sky) { LocalPosition = Maths.Up * (Height * 2f), IsActive = false };
        foreach (var (index, color) in Colors.Index())
        {
            // Turned, or the colours would cover each other and mix to white.
            var part = Build(color, size * 2f);
            part.SetParent(last, keepWorld: false);
            part.LocalRotation = Maths.Euler(index * 50f, index * 72f, 0f);
        }

        return sky.Add(new Fireworks([.. Colors.Select(BuildInRing)], last));

        SceneObject BuildInRing(uint color, int index)
        {
            var shell = Build(color, size);
            shell.SetParent(sky, keepWorld: false);
            shell.LocalPosition = Vector3.Transform(new Vector3(0f, Height + index % 3 * 8f, 14f), Maths.Euler(0f, index * 144f, 0f));
            shell.IsActive = false;
            return shell;
        }

        static SceneObject Build(uint color, float size)
        {
            var shell = new SceneObject("Shell") { LocalScale = new Vector3(size) };
            foreach (var particles in CutsceneProps.Firework(Color.Hex(color)))
            {
                var (slowest, fastest) = particles.Speed;
                shell.Add(new ParticleEffect(particles with { Speed = (slowest * size * 0.5f, fastest * size * 0.5f) }));
            }

            return shell;
        }
    }

    public void Finish()
    {
        IsFinishing = true;
        this.WaitAndStart(LastDelay, () => last.IsActive = true);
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
