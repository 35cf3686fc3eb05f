using Skyline.Engine.Core.Injection;
using Skyline.Movement.Anchors;
using Skyline.World.Cars;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Holds while the zip is aimed at the fleeing car of a chase.</summary>
public sealed class IsCarTargetCondition : TutorialCondition
{
    private IWebPositionProvider _aim = null!;
    private IMissionCarsRepository _cars = null!;

    [Inject]
    public void Construct(IWebPositionProvider aim, IMissionCarsRepository cars)
    {
        _aim = aim;
        _cars = cars;
    }

    protected override bool Check() =>
        _cars.HidingFromChaseCar is { Handle: { } handle } && _aim.HasZipPoint && _aim.CurrentZipPoint.Handle == handle;
}
