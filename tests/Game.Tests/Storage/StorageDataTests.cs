using Skyline.Engine.Core;
using Skyline.Engine.Storage;
using Skyline.Storage;
using Skyline.Utilities.StoredValues;

namespace Skyline.Tests.Storage;

public sealed class StorageDataTests : IDisposable
{
    private readonly Runtime _runtime = new();

    private Preferences Preferences => _runtime.Preferences;

    public void Dispose() => _runtime.Dispose();

    [Fact]
    public void Values_survive_their_owner_and_missing_ones_have_defaults()
    {
        Assert.True(new BoolStorageData("Vibro", true, true).Value);
        Assert.Equal(7, new IntStorageData("Count", 7, true).Value);
        Assert.Null(new StringStorageData("Name").Value);
        Assert.Equal(default, new DateTimeStorageData("Visit").Value);

        new BoolStorageData("Vibro").Value = true;
        new IntStorageData("Count", 7, true).Value = 8;
        new FloatStorageData("Volume").Value = 0.5f;
        new StringStorageData("Name").Value = "Velkar";
        new DateTimeStorageData("Visit").Value = new DateTime(2030, 5, 6, 12, 30, 45, 678, DateTimeKind.Utc);

        Assert.True(new BoolStorageData("Vibro").Value);
        Assert.Equal(8, new IntStorageData("Count", 7, true).Value);
        Assert.Equal(0.5f, new FloatStorageData("Volume").Value);
        Assert.Equal("Velkar", new StringStorageData("Name").Value);
        var visit = new DateTimeStorageData("Visit").Value;
        Assert.Equal((new DateTime(2030, 5, 6, 12, 30, 45), DateTimeKind.Unspecified), (visit, visit.Kind));
        Assert.Equal("05/06/2030 12:30:45", Preferences.GetString("Visit"));
    }

    [Fact]
    public void Any_number_but_zero_reads_as_on()
    {
        Preferences.Set("Music", 2);

        Assert.True(new BoolStorageData("Music").Value);
    }

    [Fact]
    public void A_value_that_does_not_save_itself_waits_for_its_owner()
    {
        var data = new IntStorageData("Count", 1, autoSave: false) { Value = 5 };
        Assert.False(Preferences.Has("Count"));

        data.Save();
        Assert.Equal(5, Preferences.GetInt("Count"));
    }

    [Fact]
    public void Listeners_hear_the_current_value_at_once_and_each_assignment()
    {
        var data = new IntStorageData("Count", 1, autoSave: true);
        List<string> heard = [];

        data.RegisterSetter(value => heard.Add($"a{value}"));
        data.RegisterSetter(value => heard.Add($"b{value}"));
        data.RegisterSetValueCallback(() => heard.Add("set"));
        data.Value = 2;

        Assert.Equal(["a1", "a1", "b1", "set", "a2", "b2", "set"], heard);
    }

    [Fact]
    public void A_getter_answers_in_place_of_the_stored_value()
    {
        var data = new IntStorageData("Count", 1, autoSave: true);
        Func<int> getter = () => 9;

        data.RegisterGetter(getter);
        Assert.Equal(9, data.Value);

        data.UnregisterGetter(getter);
        Assert.Equal(1, data.Value);
    }

    [Fact]
    public void A_database_remembers_its_current_item()
    {
        var items = new Items { ObjectsList = [new Item { SecretUniqueKey = "a" }, new Item { SecretUniqueKey = "b" }] };
        var changes = 0;
        items.SubscribeToUpdateObject(() => changes++);
        Assert.Equal(("a", 0), (items.CurrentObjectKey, items.CurrentObjectIndex));

        items.CurrentObject = items.ObjectsList[1];
        items.CurrentObject = items.ObjectsList[1];
        Assert.Equal((1, 1), (items.CurrentObjectIndex, changes));

        items.CurrentObjectKey = "gone";
        Assert.Same(items.ObjectsList[0], items.CurrentObject);
        Assert.Equal("gone", items.CurrentObjectKey);

        items.ObjectsList[1].IsOpen = true;
        Assert.Equal([false, true], items.ObjectsList.Select(item => item.IsOpen));
    }

    private sealed class Item : DBObject;

    private sealed class Items : Database<Item>
    {
        protected override string GetCurrentObjectTag() => "currentItem";
    }
}
