using System.Numerics;
using Skyline.Content.City.Looks;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;

namespace Skyline.Content.Missions.Campaign.Chain3Fog;

/// <summary>What the washing line left on the hero's head: he makes his entrance in it, and then gets rid of it.</summary>
internal sealed class Bloomers(SceneObject piece) : Component
{
    private const float Gravity = 9f;

    private static readonly Color Linen = Color.Hex(0xF4EEDC);
    private static readonly Color Pink = Color.Hex(0xF08CA8);

    private IPlayerProvider _playerProvider = null!;
    private Vector3 _speed;

    /// <param name="paint">Shows vertex colours.</param>
    public static ITemplate CreateTemplate(Material paint)
    {
        var mesh = new MeshLods(BuildMesh());
        return new Template<Bloomers>(nameof(Bloomers), () =>
        {
            var root = new SceneObject(nameof(Bloomers));
            var piece = new SceneObject("Piece", root) { IsActive = false }.Add(new MeshRenderer(mesh, paint)).Object;
            return root.Add(new Bloomers(piece)).Object;
        });
    }

    public static void PutOn(SceneObject piece, IUnit hero)
    {
        if (hero.Animator.GetBone(HumanBone.Head) is { } head)
        {
            piece.SetPositionAndRotation(head.ToWorld(Maths.Up * 0.16f), head.Rotation * Maths.Euler(180f, 0f, 0f));
        }
    }

    /// <summary>Frilled, with dots, and hanging by the waist.</summary>
    public static Mesh BuildMesh()
    {
        var builder = new MeshBuilder { Color = Pink }.Cylinder(Maths.Up * -0.1f, 0.12f, 0.21f, 0.2f)
            .Sphere(Maths.Up * -0.12f, new(0.21f, 0.12f, 0.2f));
        foreach (var side in new[] { -1f, 1f })
        {
            builder.Color = Pink;
            builder.Bar(new(side * 0.09f, -0.16f, 0f), new(side * 0.2f, -0.56f, 0f), 0.17f);
            builder.Color = Linen;
            builder.Bar(new(side * 0.195f, -0.54f, 0f), new(side * 0.215f, -0.61f, 0f), 0.25f);
            for (var dot = 0; dot < 3; dot++)
            {
                builder.Sphere(new(side * (0.1f + dot * 0.035f), -0.22f - dot * 0.12f, 0f), new(0.03f, 0.03f, 0.1f), 4, 6);
            }
        }

        return builder.Build("Bloomers");
    }

    [Inject]
    public void Construct(IPlayerProvider playerProvider) => _playerProvider = playerProvider;

    protected override void OnLateFrame()
    {
        if (!_playerProvider.IsPlayerExist)
        {
            return;
        }

        var hero = _playerProvider.Player!;
        if (hero.State.Attributes.Has(UnitAttributesUtility.CinematicPlaying))
        {
            piece.IsActive = true;
            PutOn(piece, hero);
            _speed = hero.Body.Forward * 3.5f + Maths.Up * 5f;
        }
        else if (piece.Position.Y > Object.Position.Y + 0.1f)
        {
            var seconds = Runtime.Clock.FrameTime;
            _speed -= Maths.Up * (Gravity * seconds);
            piece.Position += _speed * seconds;
            piece.LocalRotation *= Maths.Euler(200f * seconds, 70f * seconds, 0f);
        }
    }
}
