using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.World.Crowd;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Keeps pedestrians who walk through a scene or before its camera out of the picture.</summary>
internal sealed class PassersBy(float sceneRadius = 8f) : Component
{
    private const float CameraRadius = 4f;

    private readonly HashSet<Renderer> _hidden = [];
    private ICityCrowdService _crowd = null!;

    [Inject]
    public void Construct(ICityCrowdService crowd) => _crowd = crowd;

    protected override void OnLateFrame()
    {
        var camera = Runtime.Cameras.Output.Position;
        foreach (var pedestrian in _crowd.Units)
        {
            var position = pedestrian.Object.Position;
            var body = pedestrian.State.Animator.Object.Require<SkinnedRenderer>();
            body.IsVisible = !IsNear(position, Object.Position, sceneRadius) && !IsNear(position, camera, CameraRadius);
            if (!body.IsVisible)
            {
                _hidden.Add(body);
            }
        }
    }

    /// <summary>Also shows those who have left the streets meanwhile, as pedestrians are pooled and come back.</summary>
    protected override void OnDisabled()
    {
        foreach (var body in _hidden)
        {
            body.IsVisible = true;
        }

        _hidden.Clear();
    }

    private static bool IsNear(Vector3 position, Vector3 center, float radius) =>
        (position - center).Flat().LengthSquared() < radius * radius;
}
