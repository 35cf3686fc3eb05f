/*
 * Places looping sound emitters over the city under one root object. Build goes through the
 * districts and offers Add the candidate places for one sound at a time, the most important first
 * where that matters. Add keeps a limited number of them, well apart, and gives each an emitter
 * with a random choice of clips. The root belongs to the instance, so a second Build would add all
 * emitters to it again.
 */
using System.Numerics;
using Skyline.Content.Audio;
using Skyline.Content.City.Planning;
using Skyline.Engine.Audio;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Utilities.Geometry;

namespace Skyline.Content.City.Ambience;

/// <summary>Gives each district its own sounds: traffic, water, markets, and the wind on its highest roofs.</summary>
internal sealed class AmbienceBuilder(CityPlan plan, SoundCatalogue sounds, SoundGroup group)
{
    private const int PlacesOfAKind = 8;
    private const float Reach = 90f;

    private readonly SceneObject _root = new("Ambience");

    public SceneObject Build()
    {
        foreach (var district in Enum.GetValues<District>())
        {
            var area = plan.AreaOf(district);
            var blocks = plan.Blocks.Where(block => block.District == district).ToList();
            // Add takes places first come, first served, so sorting by size gives the largest
            // crossings precedence over smaller ones nearby.
            Add(AmbientSounds.CarsPassing, plan.Crossings.Where(crossing => area.Contains(crossing.Position))
                .OrderByDescending(static crossing => crossing.Area.Width * crossing.Area.Depth)
                .Select(static crossing => crossing.Position.ToVector3()));
            Add(AmbientSounds.WavesLapping, CentersOf(blocks, BlockUse.Promenade));
            Add(AmbientSounds.MarketBell, CentersOf(blocks, BlockUse.Market, BlockUse.Plaza));
            Add(AmbientSounds.RoofWind, plan.Buildings.Where(building => building.Lot.Block.District == district)
                .OrderByDescending(static building => building.Height)
                .Select(static building => building.Lot.Area.At(building.Height)));
        }

        return _root;
    }

    private static IEnumerable<Vector3> CentersOf(IEnumerable<Block> blocks, params BlockUse[] uses) =>
        blocks.Where(block => uses.Contains(block.Use)).Select(static block => block.Area.Center.ToVector3());

    private void Add(SoundDefinition sound, IEnumerable<Vector3> positions)
    {
        var chosen = new List<Vector3>();
        // The filter runs lazily and sees `chosen` grow inside the loop; turning it into a list
        // beforehand would let every place through. Places at 0, 60 and 100 metres on a line give
        // 0 and 100. The spacing holds only within one call, so emitters of different sounds or
        // districts may stand closer.
        foreach (var position in positions.Where(point =>
            !chosen.Exists(other => Vector3.Distance(other, point) < Reach)).Take(PlacesOfAKind))
        {
            chosen.Add(position);
            var emitter = new SceneObject(sound.Key, _root) { Position = position };
            var source = emitter.Add(new SoundSource { Group = group, Spatial = new SpatialSettings(Near: 18f, Far: Reach, Spread: 60f) });
            emitter.Add(new SoundsRandomContainer
            {
                Source = source, RandomClips = sounds.Clips[sound], IsLooping = true, RandomTime = 5f, MinRandomTime = 3f,
                MaxRandomTime = 4f, MinVolume = 0.25f, MaxVolume = 0.5f, MinPitch = 0.85f, MaxPitch = 1.1f,
            });
        }
    }
}
