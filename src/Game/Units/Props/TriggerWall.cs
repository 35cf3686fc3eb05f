using System.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;

namespace Skyline.Units.Props;

/// <summary>An invisible trigger box that reports when the player exits on its left side.</summary>
public sealed class TriggerWall : Component
{
    private Action? _exitAction;

    public BoxCollider? Trigger { get; private set; }

    public void InitCollider(Vector3 size, bool isTrigger)
    {
        Trigger ??= Object.Get<BoxCollider>() ?? Object.Add<BoxCollider>();
        Trigger.IsTrigger = isTrigger;
        Trigger.Size = size;
    }

    public void SetAction(Action exitAction) => _exitAction = exitAction;

    protected override void OnTriggerExited(Collider other)
    {
        if (other.Object.Tag == UnitUtils.PlayerTag && other.Object.Position.X < Object.Position.X)
        {
            _exitAction?.Invoke();
        }
    }
}
