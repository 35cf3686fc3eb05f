/*
 * Offers the plan's spawn places as spawn points, found by id or at random. The array is made at
 * the first request and then kept, so callers share the same points and the scene objects that
 * these create.
 */
using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Utilities.Randomness;

namespace Skyline.Content.City;

/// <summary>The named places of the city's plan.</summary>
public sealed class CitySpawnPoints(Lazy<CityPlan> plan, SceneManager scenes) : ISpawnPointsProvider
{
    /// <summary>
    /// Lazy, so that constructing this class doesn't force the plan to be made.
    /// </summary>
    private readonly Lazy<Point[]> _points = new(() => [.. plan.Value.SpawnPlaces.Select(place => new Point(place, scenes))]);

    /// <summary>
    /// The first match wins if two places share an id.
    /// </summary>
    public ISpawnPoint Get(SpawnPointId id) => Array.Find(_points.Value, point => point.Id == id)
        ?? throw new ArgumentException($"The city has no place with the id '{id}'.");

    public ISpawnPoint GetRandom() => RandomUtility.GetRandom(_points.Value);

    private sealed class Point(SpawnPlace place, SceneManager scenes) : ISpawnPoint
    {
        private SceneObject? _transform;

        public SpawnPointId Id { get; } = new(place.Id);

        public Vector3 Position => place.Position;

        public Quaternion Rotation => Maths.Euler(0f, place.Heading, 0f);

        /// <summary>Most places are never stood on: an object comes at the first request.</summary>
        public SceneObject Transform => _transform ??= MakeTransform();

        /// <summary>
        /// Goes into the lasting scene because the point caches the object for as long as it lives.
        /// </summary>
        private SceneObject MakeTransform()
        {
            var transform = scenes.Place(new SceneObject(place.Id), scene: scenes.Lasting);
            transform.SetPlace(Position, Rotation);
            return transform;
        }
    }
}
