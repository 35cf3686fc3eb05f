using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core;
using Skyline.Engine.Scenarios;
using Skyline.TestSupport;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Play.Tests.Touring;

/// <summary>Monitors a long play test: records what the hero did, and fails when he is lost or stuck.</summary>
internal sealed class TourMonitor(GameDriver player, GamepadBot pilot)
{
    private const float Stride = 3f;
    private const double LongestHalt = 10;
    private const double LongestSkill = 30;

    private Vector3 _halt;
    private double _haltBegan;
    private double _skillBegan;
    private string _skill = "";

    /// <summary>Heroes, districts, movement states, skills, and "Water" and "Death".</summary>
    public HashSet<string> Seen { get; } = [];

    /// <summary>Returns true, or throws with what is wrong.</summary>
    public bool Watch()
    {
        var (position, now) = (player.Position, Runtime.Current.Clock.UnscaledTime);
        var point = position.ToHorizontalVector2();
        if (!pilot.IsOnTheWay || Vector3.Distance(position, _halt) > Stride)
        {
            _halt = position;
            _haltBegan = now;
        }

        if (player.Skill != _skill || player.Skill is "" or "WebSwingingSkill")
        {
            _skill = player.Skill;
            _skillBegan = now;
        }

        Check(
            GameDriver.Plan.FullArea.Contains(point) && position.Y is > CityPlan.SeabedHeight - 1f and < CityPlan.Ceiling,
            "has left the world");
        Check(!IsInsideHouse(position), "is inside a house");
        Check(now - _haltBegan < LongestHalt, "is stuck");
        Check(now - _skillBegan < LongestSkill, "never ends his skill");

        Note(player.HeroName);
        Note(player.State);
        Note(_skill);
        Note(nameof(District.Business), GameDriver.Plan.AreaOf(District.Business).Contains(point));
        Note(nameof(District.Chinatown), GameDriver.Plan.AreaOf(District.Chinatown).Contains(point));
        Note("Water", position.Y < CityPlan.WaterHeight);
        Note("Death", player.Hero.State.Attributes.Has(UnitAttributesUtility.Dead));
        return true;
    }

    /// <summary>Deeper than any move cuts a corner.</summary>
    private static bool IsInsideHouse(Vector3 position)
    {
        const float depth = 1.5f;
        foreach (var offset in (ReadOnlySpan<Vector2>)[new(depth, depth), new(depth, -depth), new(-depth, depth), new(-depth, -depth)])
        {
            if (GameDriver.Plan.HeightAt(position.ToHorizontalVector2() + offset) is var roof && (roof == 0f || position.Y > roof - 2f))
            {
                return false;
            }
        }

        return true;
    }

    private void Note(string what, bool isSo = true)
    {
        if (isSo)
        {
            Seen.Add(what);
        }
    }

    private void Check(bool isWell, string complaint)
    {
        if (!isWell)
        {
            throw new ScenarioException(
                $"{player.HeroName} {complaint} at {player.Position:0.0}, in the state {player.State}, with the skill '{_skill}' "
                + $"and the attributes {string.Join(", ", player.Hero.State.Attributes.Attributes)}.");
        }
    }
}
