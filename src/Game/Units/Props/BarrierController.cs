using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units.Player;

namespace Skyline.Units.Props;

/// <summary>Tells a <see cref="ShaderKind.Barrier"/> how near the player is.</summary>
public sealed class BarrierController : Component
{
    private const string ClosestDistance = "_ClosestDistance";
    private const string Reach = "Reach";
    private const string Place = "_Position";

    private MeshRenderer _renderer = null!;
    private Vector3[] _foot = [];
    private IPlayerProvider? _players;

    [Inject]
    public void Construct(IPlayerProvider players) => _players = players;

    protected override void OnStarted()
    {
        _renderer = Object.Require<MeshRenderer>();
        var vertices = _renderer.Lods.Finest.Positions;
        var lowest = vertices.Min(static vertex => vertex.Y);
        _foot = [.. vertices.Where(vertex => MathF.Abs(vertex.Y - lowest) <= float.Epsilon).Distinct()];
    }

    protected override void OnFrame()
    {
        if (_players is not { IsPlayerExist: true, Player: { } hero })
        {
            return;
        }

        var player = hero.Body.Position;
        var closest = float.MaxValue;
        foreach (var vertex in _foot)
        {
            closest = MathF.Min(closest, (Object.ToWorld(vertex) - player).Flat().LengthSquared());
        }

        // Beyond its reach the shader draws nothing, but a screen-sized transparent layer would still be paid for.
        var reach = _renderer.Material.Values.GetFloat(Reach, float.PositiveInfinity);
        _renderer.IsVisible = closest < reach * reach;
        _renderer.Values.Set(ClosestDistance, closest);
        _renderer.Values.Set(Place, new Vector4(player, 0f));
    }
}
