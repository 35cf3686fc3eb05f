/*
 * Rotates an object through Turning.Face towards the place where the hero stands when Invoke runs;
 * later steps of the hero are not followed, and cancelling stops the turn where it is. A unit
 * passed to Initialize replaces the constructor's object.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Utilities;

namespace Skyline.World.Interaction.Actions;

/// <summary>Turns an object to face the hero.</summary>
public sealed class TurnToPlayerAction(float duration, SceneObject? rotatedObject = null) : InitializedAction
{
    private IPlayerProvider _playerProvider = null!;
    private SceneObject? _rotatedObject = rotatedObject;

    public override Task Invoke(CancellationToken token) =>
        Turning.Face(AssertUtils.Required(_rotatedObject), _playerProvider.Player!.Body.Position, duration, token);

    protected override void InitializeUnit(IUnit unit) => _rotatedObject = unit.Body.Transform;

    protected override void OnInitialize(Container container) => _playerProvider = container.Resolve<IPlayerProvider>();
}
