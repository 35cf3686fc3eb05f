using System.Numerics;
using Skyline.Configuration.Remote;

namespace Skyline.Tests.Configuration;

public class RemoteSettingsTests
{
    private const string Text = """{"Speed":1.5,"Count":3,"Name":"a","IsOn":true,"Place":[1.0,2.0],"Point":[1.0,2.0,3.0],"Steps":[4,5]}""";

    [Fact]
    public void Fields_of_known_kinds_are_written_and_read_back()
    {
        var settings = new Settings();

        settings.ParseData(Text);

        Assert.Equal(Text, settings.GetSettings());
        Assert.Equal(new Vector3(1, 2, 3), settings.Point);
        Assert.Equal(["kept"], settings.Others);
    }

    [Theory]
    [InlineData("""{ "Count": "three" }""")]
    [InlineData("""{ "Place": [1] }""")]
    [InlineData("""{ "Count": """)]
    public void A_broken_text_leaves_a_field_as_it_was(string text)
    {
        var settings = new Settings { Count = 7, Place = Vector2.One };

        settings.ParseData(text);

        Assert.Equal((7, Vector2.One), (settings.Count, settings.Place));
    }

    [Fact]
    public void Keys_belong_to_classes()
    {
        var converter = new FieldNameConverter(new Settings());

        Assert.Equal("v3_Speed", converter.Name(typeof(float)));
        Assert.Equal("none", converter.Name(typeof(Guid)));
        Assert.Equal(typeof(int), converter.Type("v3_Count"));
        Assert.Equal(typeof(object), converter.Type("v3_Other"));
    }

    private sealed class Settings : RemoteSettings
    {
        public float Speed = 1;
        public int Count;
        public string Name = "";
        public bool IsOn = false;
        public Vector2 Place;
        public Vector3 Point = Vector3.One;
        public List<int> Steps = [];
        public List<string> Others = ["kept"];
    }
}
