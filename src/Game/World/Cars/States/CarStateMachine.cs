using Skyline.Utilities.StateMachines;

namespace Skyline.World.Cars.States;

/// <summary>A car's driving states and the transitions between them; the first whose condition holds is taken.</summary>
public sealed class CarStateMachine : StateMachine
{
    private const float ReachPointRadius = 0.5f;

    private readonly CarState _car;
    private readonly InitializeCarState _initialize;

    public CarStateMachine(CarContext context)
    {
        var car = _car = context.Car.State;
        _initialize = new InitializeCarState(context);
        var move = new MoveCarState(context);
        var turn = new TurnCarState(context);
        var nextRoad = new SetTargetPointState(context);
        var changeLane = new ChangeLaneState(context);
        var park = new MoveToRoadsideState(context);
        var maskChanged = new RoadAvailabilityChangedState(context);
        var findRoad = new FindRoadToParkState(context);
        var leave = new LeaveRoadsideState(context);
        var cutscene = new CutsceneCarState(context);

        // This one comes first, so no other condition needs to ask whether the car has crashed.
        AddAnyTransition(new Transition(new CarCrashedState(context), () => car.IsCrashed));
        Add(_initialize, move, () => !car.IsCutscenePlaying);
        Add(_initialize, cutscene, () => car.IsCutscenePlaying);
        Add(cutscene, move, () => !car.IsCutscenePlaying);
        Add(move, maskChanged, () => car.MaskWasUpdated);
        Add(move, turn, () => CanBeginTurn);
        Add(move, findRoad, () => IsNeedForceTurn);
        Add(move, changeLane, () => car.ChangeLaneRequested);
        Add(findRoad, turn, () => CanBeginForceTurn);
        Add(leave, changeLane, () => car.ChangeLaneRequested);
        Add(leave, turn, () => CanBeginTurn);
        Add(maskChanged, leave, () => (!car.Parking && !car.MaskWasUpdated && IsLeavingRoadside) || IsTurnFromRoadside);
        Add(maskChanged, move, () => car.Parking || !car.MaskWasUpdated);
        Add(changeLane, park, () => IsParkingRequested);
        Add(changeLane, move, () => !car.ChangeLaneRequested);
        Add(turn, nextRoad, () => CanFinishTurn);
        Add(nextRoad, move, static () => true);
        Add(park, findRoad, () => IsNeedForceTurn);
        Add(park, move, () => car.MoveToOutput);
        Add(park, maskChanged, () => car.MaskWasUpdated);
    }

    private bool CanBeginForceTurn => _car.NextRoad is not null;

    private bool CanBeginTurn => _car.ReachOutputPoint && CanBeginForceTurn;

    private bool IsNeedForceTurn => _car.ReachOutputPoint && (_car.Parking || _car.ForceTurn) && _car.NextRoad is null;

    private bool CanFinishTurn => _car.NextRoad is { } next && _car.DistanceTo(next.GetInputPosition(_car.NextLane)) <= ReachPointRadius;

    private bool IsTurnFromRoadside => _car.ChangeLaneRequested;

    private bool IsParkingRequested => !_car.ChangeLaneRequested && _car.IsOnRoadside && _car.Parking;

    private bool IsLeavingRoadside => _car.IsOnRoadside && _car.NextLane + 1 == _car.CurrentLane;

    /// <summary>Places the car where its blackboard says, whatever it was doing.</summary>
    public void Restart()
    {
        // Leaving a lane change or a cutscene writes another road or lane into the blackboard.
        var lane = (_car.CurrentRoad, _car.CurrentLane);
        SetState(_initialize);
        (_car.CurrentRoad, _car.CurrentLane) = lane;
        _initialize.Place();
    }

    private void Add(IBaseState from, IBaseState to, Func<bool> condition) => AddTransition(from, new Transition(to, condition));
}
