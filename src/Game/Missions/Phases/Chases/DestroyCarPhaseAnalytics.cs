using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Metagame.Features.Campaign;
using Skyline.Services.Reporting;
using Skyline.Units.Player;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>Reports how the player closes in on the fleeing car, at three levels of the campaign only.</summary>
public sealed class DestroyCarPhaseAnalytics(ICampaignLevelProvider levelProvider, IPlayerProvider playerProvider)
{
    private ICar _chaseCar = null!;
    private int _currentLevel;
    private bool _isIndicatorEnabled;
    private bool _isReached100EventAvailable;
    private float _lastDistanceSqr;
    private double _lastCarLockedEventTime;

    private bool IsAnalyticsAvailable => _currentLevel is 10 or 20 or 30;

    private static double Now => Runtime.Current.Clock.RealTime;

    public void Initialize(ICar chaseCar)
    {
        _chaseCar = chaseCar;
        _lastDistanceSqr = GetSqrDistanceToCar();
        _currentLevel = levelProvider.CurrentLevel;
    }

    /// <summary>Call once a frame.</summary>
    public void CarDistanceReachedAnalytics()
    {
        if (!IsAnalyticsAvailable || !_chaseCar.IsExist || !playerProvider.IsPlayerExist)
        {
            return;
        }

        var distanceSqr = GetSqrDistanceToCar();
        if (IsThresholdPassedInThisFrame(distanceSqr, 25f * 25f))
        {
            Send("CarDistanceReached25");
            _isReached100EventAvailable = true;
        }

        if (IsThresholdPassedInThisFrame(distanceSqr, 50f * 50f))
        {
            Send("CarDistanceReached50");
        }

        if (IsThresholdPassedInThisFrame(distanceSqr, 100f * 100f) && _isReached100EventAvailable)
        {
            Send("CarDistanceReached100");
            _isReached100EventAvailable = false;
        }

        _lastDistanceSqr = distanceSqr;
    }

    public void CarDamagedAnalytics()
    {
        if (IsAnalyticsAvailable)
        {
            Send("CarDamaged");
        }
    }

    public void IndicatorAnalytics(bool enable)
    {
        if (!IsAnalyticsAvailable || enable == _isIndicatorEnabled)
        {
            return;
        }

        _isIndicatorEnabled = enable;
        if (enable)
        {
            _lastCarLockedEventTime = Now;
            Send("CarLocked");
            return;
        }

        var args = GetCommonArgs();
        args["Duration"] = (int)(Now - _lastCarLockedEventTime);
        Analytics.SendAttributionEvent("CarUnlocked", args);
    }

    private void Send(string eventName) => Analytics.SendAttributionEvent(eventName, GetCommonArgs());

    private float GetSqrDistanceToCar() => Vector3.DistanceSquared(playerProvider.Player!.Body.Position, _chaseCar.State.Body.Position);

    private bool IsThresholdPassedInThisFrame(float distanceSqr, float thresholdSqr) =>
        (distanceSqr >= thresholdSqr && _lastDistanceSqr < thresholdSqr)
        || (distanceSqr <= thresholdSqr && _lastDistanceSqr > thresholdSqr);

    private Dictionary<string, object?> GetCommonArgs() => new() { ["BodyPositionStatus"] = GetBodyPosition() };

    private string GetBodyPosition() => playerProvider.Player?.State switch
    {
        { IsWallRunning: true } => "wall",
        { IsOnGround: true } => "ground",
        _ => "air",
    };
}
