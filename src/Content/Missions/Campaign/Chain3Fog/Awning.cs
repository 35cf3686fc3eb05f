using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>A stall's awning that gives way under a hero who falls into it, and springs back.</summary>
internal sealed class Awning(SceneObject cloth) : Component
{
    public const float Height = 3.5f;

    private const float HalfWidth = 2.6f;
    private const float Slack = 0.3f;
    private const float Stiffness = 260f;
    private const float Damping = 7f;

    private IPlayerProvider _playerProvider = null!;
    private float _sag = -Slack;
    private float _speed;

    /// <param name="paint">Shows vertex colours.</param>
    public static ITemplate CreateTemplate(Material paint)
    {
        MeshLods cloth = BuildCloth(), posts = BuildPosts();
        return new Template<Awning>(nameof(Awning), () =>
        {
            var awning = new SceneObject(nameof(Awning)).Add(new MeshRenderer(posts, paint) { OutlineWidth = 0.014f }).Object;
            return awning.Add(new Awning(new SceneObject("Cloth", awning) { LocalPosition = Maths.Up * Height }
                .Add(new MeshRenderer(cloth, paint)).Object)).Object;
        });
    }

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnLateFrame()
    {
        var seconds = MathF.Min(Runtime.Clock.FrameTime, 0.03f);
        _speed += ((-Slack - _sag) * Stiffness - _speed * Damping) * seconds;
        _sag += _speed * seconds;
        if (_playerProvider is { IsPlayerExist: true, Player: { } hero })
        {
            // He falls flat, on his stomach.
            var fallen = Object.ToLocal(hero.Body.Position) + Maths.Up * (hero.Body.Height * 0.5f);
            if (fallen.Flat().Length() < HalfWidth && fallen.Y > 0f && Height - fallen.Y > _sag)
            {
                _sag = Height - fallen.Y;
                _speed = 0f;
            }
        }

        cloth.LocalScale = new Vector3(1f, -_sag, 1f);
    }

    /// <summary>A dome of unit height: it hangs down when it is turned over.</summary>
    private static Mesh BuildCloth()
    {
        const int stripes = 8;
        var builder = new MeshBuilder();
        for (var x = 0; x < stripes; x++)
        {
            builder.Color = x % 2 == 0 ? Color.Hex(0xE0402F) : Color.Hex(0xF4EEDC);
            for (var z = 0; z < stripes; z++)
            {
                builder.DoubleSidedPolygon(Point(x, z), Point(x, z + 1), Point(x + 1, z + 1), Point(x + 1, z));
            }
        }

        return builder.Build("Awning");

        static Vector3 Point(int x, int z)
        {
            var (across, along) = (x * 2f / stripes - 1f, z * 2f / stripes - 1f);
            return new Vector3(across * HalfWidth, (1f - across * across) * (1f - along * along), along * HalfWidth);
        }
    }

    private static Mesh BuildPosts()
    {
        var builder = new MeshBuilder { Color = Color.Hex(0x8A5C38) };
        foreach (var (x, z) in new[] { (-1f, -1f), (-1f, 1f), (1f, 1f), (1f, -1f) })
        {
            builder.Cylinder(new(x * HalfWidth, 0f, z * HalfWidth), Height + 0.1f, 0.09f, 0.07f, 6);
            builder.Bar(new(x * HalfWidth, Height, z * HalfWidth), new(z * HalfWidth, Height, -x * HalfWidth), 0.07f);
        }

        return builder.Build("Awning posts");
    }
}
